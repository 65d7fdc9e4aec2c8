import { parseFeed } from '@/data/models/FeedParser';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { LiveList } from '../shared/LiveList';
import { findExisting } from '../shared/singleDocuments';

export class FeedService extends BaseService {
  protected readonly name = 'FeedService';

  readonly allFeeds = new LiveList(this, 'AllFeeds', parseFeed, () => ({
    collection: Collection.allFeeds,
  }));
  readonly followingFeeds = new LiveList(
    this,
    'FollowingFeeds',
    parseFeed,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.followingFeeds}`,
    }),
  );

  /** Tells which of the items the user likes. */
  fetchLikedFeeds({
    userId,
    feedsIds,
  }: {
    userId: string;
    feedsIds: string[];
  }): Promise<Set<string>> {
    const likedFeeds = `${Collection.users}/${userId}/${Collection.likedFeeds}`;
    return this.ask('fetchLikedFeeds', new Set(), () => findExisting(likedFeeds, feedsIds));
  }
}
