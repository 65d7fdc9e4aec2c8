import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { Feed } from '@/data/models/Feed';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { FeedDetailsInteractor } from '@/scenes/shared/details/FeedDetailsInteractor';
import type { PostDetailsPresenter } from './PostDetailsPresenter';
import { PostDetailsWorker } from './PostDetailsWorker';

const { Type } = AnalyticsEvent.Entity;

export class PostDetailsInteractor extends FeedDetailsInteractor {
  protected override readonly screenName = AnalyticsEvent.ScreenName.postDetails;
  protected override readonly worker: PostDetailsWorker;

  constructor(
    id: string,
    type: Feed.Type | undefined,
    presenter: PostDetailsPresenter,
    router: SceneRouter,
  ) {
    super(id, presenter, router);
    this.worker = new PostDetailsWorker(id, type);
  }

  protected override get entityType() {
    return this.entity?.type === Feed.Type.userPost ? Type.userPost : Type.fishingWaterPost;
  }

  protected override openWater(waterId: string) {
    this.router.navigateToFishingWaterDetails(waterId);
  }
}
