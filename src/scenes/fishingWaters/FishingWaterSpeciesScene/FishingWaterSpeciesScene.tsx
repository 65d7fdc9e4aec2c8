/*
 * Shows the fish of one water as a list. The interactor loads them for the water whose id is in
 * the route and reports to the presenter; renderRow then asks the presenter for the model of each
 * row and draws it. Nothing here can be tapped through to another scene.
 */
import { SceneTag } from '@/core/SceneTag';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { WaterInfoScene } from '../shared/WaterInfoScene';
import type { WaterInfoWorker } from '../shared/WaterInfoWorker';
import { FishingWaterSpeciesCell } from './FishingWaterSpeciesCell';
import { FishingWaterSpeciesInteractor } from './FishingWaterSpeciesInteractor';
import { FishingWaterSpeciesLocalization } from './FishingWaterSpeciesLocalization';
import { FishingWaterSpeciesPresenter } from './FishingWaterSpeciesPresenter';

type ListedSpecies = WaterInfoWorker.ListedSpecies;

const { title, noItemsText } = FishingWaterSpeciesLocalization.instance;

/** Which fish live in a water. */
export class FishingWaterSpeciesScene extends WaterInfoScene<
  SceneTag.FishingWaterSpeciesScene,
  ListedSpecies
> {
  static readonly TAG = SceneTag.FishingWaterSpeciesScene;
  static readonly Model = ListPresenter.Model<ListedSpecies>;

  protected readonly bar = newBar(title);
  protected override readonly noItemsText = noItemsText;
  /**
   * The interactor below takes this presenter in its constructor, and fields are set in the order
   * they are written, so the two can't change places.
   */
  private readonly presenter = new FishingWaterSpeciesPresenter(this.props.model);
  protected readonly interactor = new FishingWaterSpeciesInteractor(
    this.props.route.params.fishingWaterId,
    this.presenter,
    this.router,
  );

  /**
   * Gets a list item, not a cell model; the presenter makes the one from the other.
   */
  protected override renderRow(species: ListedSpecies) {
    return <FishingWaterSpeciesCell model={this.presenter.cell(species)} />;
  }
}
