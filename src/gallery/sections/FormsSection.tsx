import { AddImagesView } from '@/ui/kit/forms/AddImagesView';
import { AddImagesViewCell } from '@/ui/kit/forms/AddImagesViewCell';
import { LocationVisibilityCell } from '@/ui/kit/forms/LocationVisibilityCell';
import { LocationVisibilityView } from '@/ui/kit/forms/LocationVisibilityView';
import { TitleDateTimePickerView } from '@/ui/kit/forms/TitleDateTimePickerView';
import { TitleDateTimePickerViewCell } from '@/ui/kit/forms/TitleDateTimePickerViewCell';
import { TitleInputView } from '@/ui/kit/forms/TitleInputView';
import { TitleInputViewCell } from '@/ui/kit/forms/TitleInputViewCell';
import { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';
import { TitleSwitchViewCell } from '@/ui/kit/forms/TitleSwitchViewCell';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const weight = Object.assign(new TitleInputView.Model(), {
  title: 'Greutate',
  placeholder: '0',
  accessory: 'kg',
  keyboardType: 'decimal-pad',
});

const record = new TitleSwitchView.Model('Record personal');
const switchDelegate: TitleSwitchViewCell.Delegate = {
  titleSwitchViewCellOnValueChanged(_, value) {
    record.isEnabled = value;
    record.viewInterface?.reload();
  },
};

const moment = Object.assign(new TitleDateTimePickerView.Model('Data'), {
  dateText: '12 iun. 2025',
  timeText: '06:45',
});

const noMoment = Object.assign(new TitleDateTimePickerView.Model('Momentul capturii'), {
  dateText: 'Nicio dată selectată',
  timeText: 'Nicio dată selectată',
});

const visibility = new LocationVisibilityView.Model();
visibility.reveal.isSelected = true;
const visibilityDelegate: LocationVisibilityCell.Delegate = {
  locationVisibilityCellOnPressAction(_, type) {
    visibility.reveal.isSelected = type === visibility.reveal.type;
    visibility.hide.isSelected = type === visibility.hide.type;
    visibility.viewInterface?.reload();
  },
};

const photos = new AddImagesView.Model([sampleImage(1), sampleImage(2)], 3);
const photosDelegate: AddImagesViewCell.Delegate = {
  addImagesViewCellOnPressContainer(_, index) {
    const others = photos.images.filter((_image, place) => place !== index);
    photos.images = [...others.slice(0, index), sampleImage(index + 5), ...others.slice(index)];
    photos.viewInterface?.reload();
  },
  addImagesViewCellOnPressDelete(_, index) {
    photos.images = photos.images.filter((_image, place) => place !== index);
    photos.viewInterface?.reload();
  },
};

export function FormsSection() {
  return (
    <Samples>
      <Sample title="Value with a unit">
        <TitleInputViewCell model={new TitleInputViewCell.Model(weight, 0)} />
      </Sample>
      <Sample title="Switch">
        <TitleSwitchViewCell
          model={new TitleSwitchViewCell.Model(record, 0)}
          delegate={switchDelegate}
        />
      </Sample>
      <Sample title="Date and time">
        <TitleDateTimePickerViewCell model={new TitleDateTimePickerViewCell.Model(moment)} />
        <TitleDateTimePickerViewCell model={new TitleDateTimePickerViewCell.Model(noMoment)} />
      </Sample>
      <Sample title="Visibility of a place">
        <LocationVisibilityCell
          model={new LocationVisibilityCell.Model(visibility)}
          delegate={visibilityDelegate}
        />
      </Sample>
      <Sample title="Photos">
        <AddImagesViewCell model={new AddImagesViewCell.Model(photos)} delegate={photosDelegate} />
      </Sample>
    </Samples>
  );
}
