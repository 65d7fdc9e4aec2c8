import { useState } from 'react';
import { redraw } from '@/ui/kit/base/redraw';
import { AddImagesView } from '@/ui/kit/forms/AddImagesView';
import { LocationVisibilityView } from '@/ui/kit/forms/LocationVisibilityView';
import { TitleDateTimePickerView } from '@/ui/kit/forms/TitleDateTimePickerView';
import { TitleInputView } from '@/ui/kit/forms/TitleInputView';
import { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const record = new TitleSwitchView.Model('Record personal');

function switchRecord(isEnabled: boolean) {
  redraw(record, { isEnabled });
}

const newPhoto = (number: number) => ({ id: String(number), image: sampleImage(number) });

export function FormsSection() {
  const [weight, setWeight] = useState('');
  const [isLocationVisible, setLocationVisible] = useState(true);
  const [photos, setPhotos] = useState([newPhoto(1), newPhoto(2)]);
  const withoutPhoto = (index: number) => photos.filter((_, place) => place !== index);
  return (
    <Samples>
      <Sample title="Value with a unit">
        <TitleInputView
          title="Greutate"
          text={weight}
          placeholder="0"
          unit="kg"
          onChangeText={setWeight}
        />
      </Sample>
      <Sample title="Switch">
        <TitleSwitchView model={record} onValueChange={switchRecord} />
      </Sample>
      <Sample title="Date and time">
        <TitleDateTimePickerView title="Data" dateText="12 iun. 2025" timeText="06:45" />
        <TitleDateTimePickerView
          title="Momentul capturii"
          dateText="Nicio dată selectată"
          timeText="Nicio dată selectată"
        />
      </Sample>
      <Sample title="Visibility of a place">
        <LocationVisibilityView
          isLocationVisible={isLocationVisible}
          onChange={setLocationVisible}
        />
      </Sample>
      <Sample title="Photos">
        <AddImagesView
          photos={photos}
          count={3}
          onPressSlot={(index) =>
            setPhotos(withoutPhoto(index).toSpliced(index, 0, newPhoto(index + 5)))
          }
          onPressDelete={(index) => setPhotos(withoutPhoto(index))}
        />
      </Sample>
    </Samples>
  );
}
