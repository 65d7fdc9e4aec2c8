/*
 * Shows the fishing spots of a user or a water, whichever the route's `type` names. The base scene
 * draws the list; this one supplies its texts, presenter and interactor, and adds a map button
 * after the list of a water.
 */
import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import { SeeMapButton } from '@/scenes/shared/maps/SeeMapButton';
import { newBar } from '@/scenes/shared/PushedScene';
import { FishingSpotListPresenter } from '../shared/list/FishingSpotListPresenter';
import { FishingSpotListScene } from '../shared/list/FishingSpotListScene';
import { FishingSpotsInteractor } from './FishingSpotsInteractor';
import { FishingSpotsLocalization } from './FishingSpotsLocalization';

/** The fishing spots of a user, or those at a fishing water. */
export class FishingSpotsScene extends FishingSpotListScene<SceneTag.FishingSpotsScene> {
  static readonly TAG = SceneTag.FishingSpotsScene;

  /**
   * The order of these fields counts, as they are set from top to bottom: `bar` and `presenter`
   * read `texts`, and `interactor` takes `presenter`.
   */
  protected readonly texts = FishingSpotsLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly presenter = new FishingSpotListPresenter(this.props.model, this.texts);
  protected readonly interactor = new FishingSpotsInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );

  /**
   * The type is checked here because the interactor doesn't check it: for a user's list, the
   * button would send a user's id to the water map.
   */
  override renderContent() {
    return (
      <>
        {super.renderContent()}
        {this.props.route.params.type === OwnerType.fishingWater && (
          <SeeMapButton onPress={() => this.interactor.shouldNavigateToFishingWaterMap()} />
        )}
      </>
    );
  }
}
