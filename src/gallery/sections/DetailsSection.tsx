import { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import { SpeciesListViewCell } from '@/scenes/catches/CatchDetailsScene/SpeciesListViewCell';
import { TitleSpeciesView } from '@/scenes/catches/shared/form/TitleSpeciesView';
import { TitleSpeciesViewCell } from '@/scenes/catches/shared/form/TitleSpeciesViewCell';
import { ServiceCell } from '@/scenes/fishingWaters/FishingWaterServicesScene/ServiceCell';
import { SpeciesListView } from '@/ui/shared/fishSpecies/SpeciesListView';
import { SpeciesView } from '@/ui/shared/fishSpecies/SpeciesView';
import { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import { TitleMapViewCell } from '@/ui/shared/maps/TitleMapViewCell';
import { TitleSubtitleView } from '@/ui/shared/rows/TitleSubtitleView';
import { TitleValueView } from '@/ui/shared/rows/TitleValueView';
import { TitleValueViewCell } from '@/ui/shared/rows/TitleValueViewCell';
import { LastEvent, tell } from '../LastEvent';
import { sampleImage } from '../samplePhoto';
import { Sample, SampleRow, Samples } from '../Samples';

function speciesList(...names: string[]): SpeciesListView.Model {
  return new SpeciesListView.Model(
    names.map((name, index) => new SpeciesView.Model(sampleImage(index + 1), name)),
  );
}

const species = Object.assign(
  new SpeciesListViewCell.Model(speciesList('Crap', 'Somn', 'Știucă', 'Biban', 'Plătică')),
  { title: 'Specii' },
);
const chosenSpecies = Object.assign(new TitleSpeciesView.Model(speciesList('Crap'), 'Crap'), {
  isTitleHighlighted: true,
  showSearch: true,
  showDisclosure: true,
  showSpecies: true,
});

const service = Object.assign(new ServiceCell.Model(), {
  name: 'Partidă de 24 de ore',
  description: 'Ponton cu loc de cort, două lansete, acces de la ora 7.',
  price: '120 RON',
});

const place = Object.assign(new TitleMapView.Model('Lacul Snagov'), {
  isTitleHighlighted: true,
  showDisclosure: true,
  region: new Region(44.72, 26.17, 0.12, 0.12),
  location: Object.assign(new TitleMapView.LocationModel(), {
    show: true,
    location: new Location(44.72, 26.17),
  }),
  showSecretLocation: true,
});
const noPlace = Object.assign(new TitleMapView.Model('Alege o apă'), {
  showSearch: true,
  showDisclosure: true,
  showEmptyState: true,
});

const mapDelegate: TitleMapViewCell.Delegate = {
  titleMapViewCellOnPressTitle: () => tell('water'),
  titleMapViewCellOnPressMap: () => tell('map'),
};

export function DetailsSection() {
  return (
    <Samples>
      <LastEvent />
      <Sample title="Place">
        <TitleMapViewCell model={new TitleMapViewCell.Model(place)} delegate={mapDelegate} />
      </Sample>
      <Sample title="No place yet">
        <TitleMapViewCell model={new TitleMapViewCell.Model(noPlace)} delegate={mapDelegate} />
      </Sample>
      <Sample title="Values">
        <TitleValueViewCell
          model={new TitleValueViewCell.Model(new TitleValueView.Model('Greutate', '12,4 kg'))}
        />
        <TitleValueViewCell
          model={
            new TitleValueViewCell.Model(
              new TitleValueView.Model('Data și ora capturii', '12 mai 2025, 05:40'),
            )
          }
        />
      </Sample>
      <Sample title="Species">
        <SpeciesListViewCell model={species} />
        <TitleSpeciesViewCell model={new TitleSpeciesViewCell.Model(chosenSpecies)} />
      </Sample>
      <Sample title="Service">
        <ServiceCell model={service} />
      </Sample>
      <Sample title="Counts">
        <SampleRow>
          <TitleSubtitleView model={new TitleSubtitleView.Model('24', 'Capturi')} />
          <TitleSubtitleView model={new TitleSubtitleView.Model('132', 'Urmăritori')} />
        </SampleRow>
      </Sample>
    </Samples>
  );
}
