import { SceneTag } from '@/core/SceneTag';
import { CardListScene } from '@/scenes/shared/cards/CardListScene';
import { CardListScenePresenter } from '@/scenes/shared/cards/CardListScenePresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { MyCatchesInteractor } from './MyCatchesInteractor';
import { MyCatchesLocalization } from './MyCatchesLocalization';

/** The signed-in user's own catches, or only the personal records among them. */
export class MyCatchesScene extends CardListScene<SceneTag.MyCatchesScene> {
  static readonly TAG = SceneTag.MyCatchesScene;

  protected readonly texts = MyCatchesLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly presenter = new CardListScenePresenter(this.props.model, this.texts);
  protected readonly interactor = new MyCatchesInteractor(
    this.props.route.params.showPersonalRecords,
    this.presenter,
    this.router,
  );
}
