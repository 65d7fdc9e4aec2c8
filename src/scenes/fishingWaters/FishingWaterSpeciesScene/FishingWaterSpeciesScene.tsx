import { SceneTag } from '@/core/SceneTag';
import { SceneRouter } from '@/navigation/SceneRouter';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import type { WaterInfoWorker } from '../shared/WaterInfoWorker';
import { FishingWaterSpeciesCell } from './FishingWaterSpeciesCell';
import { FishingWaterSpeciesInteractor } from './FishingWaterSpeciesInteractor';
import { FishingWaterSpeciesLocalization } from './FishingWaterSpeciesLocalization';
import { FishingWaterSpeciesPresenter } from './FishingWaterSpeciesPresenter';

type ListedSpecies = WaterInfoWorker.ListedSpecies;

/** Which fish live in a water. */
export class FishingWaterSpeciesScene extends ListScene<
  SceneTag.FishingWaterSpeciesScene,
  ListedSpecies
> {
  static readonly TAG = SceneTag.FishingWaterSpeciesScene;
  static readonly Model = ListPresenter.Model<ListedSpecies>;

  protected readonly bar = newBar(FishingWaterSpeciesLocalization.instance.title);
  protected readonly router = new SceneRouter(this);
  private readonly presenter = new FishingWaterSpeciesPresenter(this.props.model);
  protected readonly interactor = new FishingWaterSpeciesInteractor(
    this.props.route.params.fishingWaterId,
    this.presenter,
    this.router,
  );

  protected override renderCell(species: ListedSpecies) {
    return (
      <UnderlinedRow>
        <FishingWaterSpeciesCell model={this.presenter.cell(species)} />
      </UnderlinedRow>
    );
  }
}
