import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import { CardListScene } from '@/scenes/shared/cards/CardListScene';
import { CardListScenePresenter } from '@/scenes/shared/cards/CardListScenePresenter';
import { SeeMapButton } from '@/scenes/shared/maps/SeeMapButton';
import { newBar } from '@/scenes/shared/PushedScene';
import { CatchesInteractor } from './CatchesInteractor';
import { CatchesLocalization } from './CatchesLocalization';

/** The catches of a user, or those made at a fishing water. */
export class CatchesScene extends CardListScene<SceneTag.CatchesScene> {
  static readonly TAG = SceneTag.CatchesScene;

  protected readonly texts = CatchesLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly presenter = new CardListScenePresenter(this.props.model, this.texts);
  protected readonly interactor = new CatchesInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );

  override renderContent() {
    const { type } = this.props.route.params;
    return (
      <>
        {super.renderContent()}
        {type === OwnerType.fishingWater && (
          <SeeMapButton onPress={() => this.interactor.shouldNavigateToFishingWaterMap()} />
        )}
      </>
    );
  }
}
