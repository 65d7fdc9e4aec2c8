import { SceneTag } from '@/core/SceneTag';
import { CardListScene } from '@/scenes/shared/cards/CardListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { PostsInteractor } from './PostsInteractor';
import { PostsLocalization } from './PostsLocalization';
import { PostsPresenter } from './PostsPresenter';

/** The posts of a user, or those about a fishing water. */
export class PostsScene extends CardListScene<SceneTag.PostsScene> {
  static readonly TAG = SceneTag.PostsScene;

  protected readonly texts = PostsLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly presenter = new PostsPresenter(this.props.model, this.texts);
  protected readonly interactor = new PostsInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );
}
