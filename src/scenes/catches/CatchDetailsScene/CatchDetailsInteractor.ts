import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import type { Feed } from '@/data/models/Feed';
import { FeedDetailsInteractor } from '@/scenes/shared/details/FeedDetailsInteractor';
import { CatchDetailsWorker } from './CatchDetailsWorker';

export class CatchDetailsInteractor extends FeedDetailsInteractor {
  protected override readonly screenName = AnalyticsEvent.ScreenName.catchDetails;
  protected override readonly entityType = AnalyticsEvent.Entity.Type.catch;
  protected override readonly worker = new CatchDetailsWorker(this.id);

  /** A secret place isn't told to the map either. */
  protected override openWater(fishingWaterId: string, feed: Feed) {
    const catchId = canSeeLocation(feed) ? feed.uuid : undefined;
    this.router.navigateToFishingWaterMap({ fishingWaterId, showFishingSpots: false, catchId });
  }
}
