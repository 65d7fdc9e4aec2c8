import { SceneTag } from '@/core/SceneTag';
import { CardListScene } from '@/scenes/shared/cards/CardListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { MyCatchesInteractor } from './MyCatchesInteractor';
import { MyCatchesLocalization } from './MyCatchesLocalization';
import { MyCatchesModels } from './MyCatchesModels';
import { MyCatchesPresenter } from './MyCatchesPresenter';
import { MyCatchesRouter } from './MyCatchesRouter';

/** The signed-in user's own catches, or only the personal records among them. */
export class MyCatchesScene extends CardListScene<SceneTag.MyCatchesScene> {
  static readonly TAG = SceneTag.MyCatchesScene;
  static readonly Model = MyCatchesModels.Model;

  protected readonly bar = newBar(MyCatchesLocalization.instance.title);
  protected readonly noItemsText = MyCatchesLocalization.instance.noItemsText;
  protected readonly router = new MyCatchesRouter(this);
  protected readonly presenter = new MyCatchesPresenter(this.props.model);
  protected readonly interactor = new MyCatchesInteractor(
    this.props.route.params.showPersonalRecords,
    this.presenter,
    this.router,
  );
}
