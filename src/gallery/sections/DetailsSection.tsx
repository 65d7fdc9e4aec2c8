import { fill } from '@/core/helpers/fill';
import { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import { SpeciesListViewCell } from '@/scenes/catches/CatchDetailsScene/SpeciesListViewCell';
import { ServiceCell } from '@/scenes/fishingWaters/FishingWaterServicesScene/ServiceCell';
import { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import { TitleValueView } from '@/ui/shared/rows/TitleValueView';
import { LastEvent, tell } from '../LastEvent';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const species = ['Crap', 'Somn', 'Știucă', 'Biban', 'Plătică'].map((name, index) => ({
  image: sampleImage(index + 1),
  name,
}));

const service = fill(new ServiceCell.Model(), {
  name: 'Partidă de 24 de ore',
  description: 'Ponton cu loc de cort, două lansete, acces de la ora 7.',
  price: '120 RON',
});

const region = new Region(44.72, 26.17, 0.12, 0.12);
const pin = new Location(44.72, 26.17);
const place = { title: 'Lacul Snagov', isTitleHighlighted: true, region, pin, isSecret: true };
const noPlace = {
  title: 'Alege o apă',
  isTitleHighlighted: false,
  showSearch: true,
  region,
  isSecret: false,
  showEmptyState: true,
};

let presses = 0;
function tellOfPress() {
  presses += 1;
  tell(`place pressed: ${presses}`);
}

export function DetailsSection() {
  return (
    <Samples>
      <LastEvent />
      <Sample title="Place">
        <TitleMapView model={place} onPress={tellOfPress} />
      </Sample>
      <Sample title="No place yet">
        <TitleMapView model={noPlace} onPress={tellOfPress} />
      </Sample>
      <Sample title="Values">
        <TitleValueView title="Greutate" value="12,4 kg" />
        <TitleValueView title="Data și ora capturii" value="12 mai 2025, 05:40" />
      </Sample>
      <Sample title="Species">
        <SpeciesListViewCell species={species} />
      </Sample>
      <Sample title="Service">
        <ServiceCell model={service} />
      </Sample>
    </Samples>
  );
}
