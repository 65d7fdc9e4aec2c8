import type { Feed } from '@/data/models/Feed';
import type { User } from '@/data/models/User';

/** A tap on the like button of a catch or a post. */
export class LikeRequest {
  /** The item's count knows of this like already. */
  isCounted = false;
  private readonly likeCount: number;

  constructor(
    readonly user: User,
    /** The owner's own record. */
    readonly feed: Feed,
    readonly isLoading: boolean,
  ) {
    this.likeCount = feed.likeCount;
  }

  /**
   * Counts the like, or takes it back. A count that has come from the backend since the tap is
   * newer than that and stays.
   */
  changeLikeCount(difference: 1 | -1): void {
    const { feed, likeCount, isCounted } = this;
    if (!isCounted && feed.likeCount === likeCount) feed.likeCount += difference;
  }
}
