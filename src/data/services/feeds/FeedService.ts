import { Collection } from '@/core/schema/Collection';
import type { Feed } from '@/data/models/Feed';
import { FeedParser } from '@/data/models/FeedParser';
import { CloudService } from '../shared/CloudService';
import type { ListCallbacks } from '../shared/ListChanges';
import { LivePages } from '../shared/LivePages';
import { documentExists } from '../shared/singleDocuments';
import { UpdatesListener } from '../shared/UpdatesListener';
import type { FeedTaskModels } from './FeedTaskModels';

const { parseFeed } = new FeedParser();

export class FeedService extends CloudService {
  protected readonly name = 'FeedService';

  private readonly allFeeds = new LivePages(this, 'fetchAllFeeds', parseFeed);
  private readonly newFeeds = new UpdatesListener(this, 'observeAllFeeds', parseFeed);
  private readonly followingFeeds = new LivePages(this, 'fetchFollowingFeeds', parseFeed);
  private readonly newFollowingFeeds = new UpdatesListener(
    this,
    'observeFollowingFeeds',
    parseFeed,
  );

  fetchAllFeeds(
    { date, limit }: FeedTaskModels.FetchAllFeeds.Request,
    callbacks: ListCallbacks<Feed>,
  ): void {
    this.allFeeds.fetchPage({ collection: Collection.allFeeds, date, limit }, callbacks);
  }

  resetFetchAllFeeds(): void {
    this.allFeeds.reset();
  }

  observeAllFeeds(
    { date }: FeedTaskModels.ObserveAllFeeds.Request,
    callbacks: ListCallbacks<Feed>,
  ): void {
    this.newFeeds.observe({ collection: Collection.allFeeds, date }, callbacks);
  }

  stopObserveAllFeeds(): void {
    this.newFeeds.stop();
  }

  fetchFollowingFeeds(
    { userId, date, limit }: FeedTaskModels.FetchFollowingFeeds.Request,
    callbacks: ListCallbacks<Feed>,
  ): void {
    const collection = followingFeedsOf(userId);
    this.followingFeeds.fetchPage({ collection, date, limit }, callbacks);
  }

  resetFetchFollowingFeeds(): void {
    this.followingFeeds.reset();
  }

  observeFollowingFeeds(
    { userId, date }: FeedTaskModels.ObserveFollowingFeeds.Request,
    callbacks: ListCallbacks<Feed>,
  ): void {
    this.newFollowingFeeds.observe({ collection: followingFeedsOf(userId), date }, callbacks);
  }

  stopObserveFollowingFeeds(): void {
    this.newFollowingFeeds.stop();
  }

  fetchLikedFeeds({
    userId,
    feedsIds,
  }: FeedTaskModels.FetchLikedFeeds.Request): Promise<FeedTaskModels.FetchLikedFeeds.Response> {
    return this.ask('fetchLikedFeeds', { feedsIds: [] }, async () => {
      const likedFeeds = `${Collection.users}/${userId}/${Collection.likedFeeds}`;
      const isLiked = await Promise.all(
        feedsIds.map((id) => documentExists(`${likedFeeds}/${id}`)),
      );
      return { feedsIds: feedsIds.filter((_, index) => isLiked[index]) };
    });
  }
}

function followingFeedsOf(userId: string): string {
  return `${Collection.users}/${userId}/${Collection.followingFeeds}`;
}
