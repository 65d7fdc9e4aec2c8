import { SceneTag } from '@/core/SceneTag';
import { CardListScene } from '@/scenes/shared/cards/CardListScene';
import { CardListScenePresenter } from '@/scenes/shared/cards/CardListScenePresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { MyPostsInteractor } from './MyPostsInteractor';
import { MyPostsLocalization } from './MyPostsLocalization';

/** The signed-in user's own posts. */
export class MyPostsScene extends CardListScene<SceneTag.MyPostsScene> {
  static readonly TAG = SceneTag.MyPostsScene;

  protected readonly texts = MyPostsLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly presenter = new CardListScenePresenter(this.props.model, this.texts);
  protected readonly interactor = new MyPostsInteractor(this.presenter, this.router);
}
