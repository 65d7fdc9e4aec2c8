import { SceneTag } from '@/core/SceneTag';
import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import { newDetailsBar } from '@/scenes/shared/details/DetailsScene';
import type { FeedDetailsPresenter } from '@/scenes/shared/details/FeedDetailsPresenter';
import { FeedDetailsScene } from '@/scenes/shared/details/FeedDetailsScene';
import { PostDetailsInteractor } from './PostDetailsInteractor';
import { PostDetailsLocalization } from './PostDetailsLocalization';
import { PostDetailsPresenter } from './PostDetailsPresenter';

/** A post of a user or of a fishing water. */
export class PostDetailsScene extends FeedDetailsScene<SceneTag.PostDetailsScene> {
  static readonly TAG = SceneTag.PostDetailsScene;
  static readonly Model = DetailsPresenter.Model<FeedDetailsPresenter.Rows>;

  protected readonly bar = newDetailsBar(PostDetailsLocalization.instance.title);
  protected override readonly interactor = new PostDetailsInteractor(
    this.props.route.params.postId,
    this.props.route.params.type,
    new PostDetailsPresenter(this.props.model),
    this.router,
  );
}
