/*
 * Shows the same strip of tiles in three states, one labelled sample for each entry of `strips`.
 * An entry is a partial model, laid over shared defaults while rendering, and the handlers report
 * presses through `tell`.
 */
import { HorizontalFeedsCell } from '@/scenes/profiles/shared/HorizontalFeedsCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { LastEvent, tell } from '../LastEvent';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

/**
 * `showTrophy: false` comes before the spread, so a tile's own value wins: 'a' keeps true and the
 * other three get false.
 */
const tiles = [
  { id: 'a', title: 'Un record', image: sampleImage(1), showTrophy: true },
  { id: 'b', title: 'Fără poză, dar cu o descriere care nu încape toată aici, oricât ai vrea.' },
  { id: 'c', title: 'La apus', image: sampleImage(3) },
  { id: 'd', title: 'Dimineața', image: sampleImage(4) },
].map((tile) => ({ showTrophy: false, ...tile }));

const placeholder = { title: 'Adaugă captură', image: ApplicationStyle.images.addCatchIcon };

/**
 * `slice(2, 3)` leaves just tile 'c'. Loading lists no tiles and so takes the default empty array,
 * while its `isLoading: true` replaces the default false.
 */
const strips = {
  Many: { title: 'Capturi (4)', tiles, buttonTitle: 'Vezi toate capturile' },
  'With places for more': { title: 'Capturi (1)', tiles: tiles.slice(2, 3), placeholderCount: 2 },
  Loading: { title: 'Capturi (12)', isLoading: true },
};

const interactor: HorizontalFeedsCell.Interactor = {
  shouldOpenFeed: (_, id) => tell(`tile ${id}`),
  shouldAddFeed: () => tell('place'),
  shouldOpenAllFeeds: () => tell('all'),
  shouldFetchFeeds: () => tell('end'),
};

export function ProfilesSection() {
  return (
    <Samples>
      <LastEvent />
      {Object.entries(strips).map(([title, content]) => (
        <Sample key={title} title={title}>
          <HorizontalFeedsCell
            name="catches"
            model={{ isLoading: false, tiles: [], placeholder, ...content }}
            interactor={interactor}
          />
        </Sample>
      ))}
    </Samples>
  );
}
