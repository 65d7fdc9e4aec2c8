import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import type { Feed } from '@/data/models/Feed';
import { FeedDetailsInteractor } from '@/scenes/shared/details/FeedDetailsInteractor';
import { CatchDetailsWorker } from './CatchDetailsWorker';

export class CatchDetailsInteractor extends FeedDetailsInteractor {
  protected override readonly screenName = AnalyticsEvent.ScreenName.catchDetails;
  protected override readonly entityType = AnalyticsEvent.Entity.Type.catch;
  private readonly worker = new CatchDetailsWorker();

  protected override fetchFeed() {
    return this.worker.fetchCatch(this.id);
  }

  protected override observe(onChange: (feed: Feed) => void) {
    this.worker.observeCatch(this.id, onChange);
  }

  protected override stopObserving() {
    this.worker.stopObserveCatch();
  }

  /** A secret place isn't told to the map either. */
  protected override openMap(feed: Feed) {
    const { fishingWater, location } = feed;
    const isOpen = canSeeLocation(feed);
    if (fishingWater?.uuid) {
      const catchId = isOpen ? feed.uuid : undefined;
      this.router.navigateToFishingWaterMap(fishingWater.uuid, true, false, catchId);
    } else if (location && isOpen) {
      this.router.navigateToLocationMap(location);
    }
  }
}
