import { HorizontalFeedsCell } from '@/scenes/profiles/shared/HorizontalFeedsCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { LastEvent, tell } from '../LastEvent';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const tiles = [
  { id: 'a', title: 'Un record', image: sampleImage(1), showTrophy: true },
  { id: 'b', title: 'Fără poză, dar cu o descriere care nu încape toată aici, oricât ai vrea.' },
  { id: 'c', title: 'La apus', image: sampleImage(3) },
  { id: 'd', title: 'Dimineața', image: sampleImage(4) },
].map((tile) => ({ showTrophy: false, ...tile }));

const placeholder = { title: 'Adaugă captură', image: ApplicationStyle.images.addCatchIcon };

const strips = {
  Many: { title: 'Capturi (4)', tiles, buttonTitle: 'Vezi toate capturile' },
  'With places for more': { title: 'Capturi (1)', tiles: tiles.slice(2, 3), placeholderCount: 2 },
  Loading: { title: 'Capturi (12)', isLoading: true },
};

const delegate: HorizontalFeedsCell.Delegate<string> = {
  horizontalFeedsCellOnPressFeed: (_, __, id) => tell(`tile ${id}`),
  horizontalFeedsCellOnPressPlaceholder: () => tell('place'),
  horizontalFeedsCellOnPressButton: () => tell('all'),
  horizontalFeedsCellOnReachEndList: (_, type) => tell(`end of ${type}`),
};

export function ProfilesSection() {
  return (
    <Samples>
      <LastEvent />
      {Object.entries(strips).map(([title, content]) => (
        <Sample key={title} title={title}>
          <HorizontalFeedsCell
            model={Object.assign(new HorizontalFeedsCell.Model(title), { placeholder }, content)}
            delegate={delegate}
          />
        </Sample>
      ))}
    </Samples>
  );
}
