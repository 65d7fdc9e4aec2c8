import { ApplicationLimits } from '@/core/ApplicationLimits';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Announcement } from '@/data/models/Announcement';
import type { Feed } from '@/data/models/Feed';
import type { User } from '@/data/models/User';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export class FeedWorker {
  private readonly feedTask = TaskConfigurator.instance.feedTask();
  private readonly announcementTask = TaskConfigurator.instance.announcementTask();
  private readonly userTask = TaskConfigurator.instance.userTask();

  readonly allFeeds: ListSource<Feed> = {
    fetchPage: this.feedTask.fetchAllFeeds,
    reset: this.feedTask.resetFetchAllFeeds,
    observe: this.feedTask.observeAllFeeds,
    stop: this.feedTask.stopObserveAllFeeds,
  };

  followingFeeds(userId: string): ListSource<Feed> {
    return sourceOf(
      { userId },
      {
        fetchPage: this.feedTask.fetchFollowingFeeds,
        reset: this.feedTask.resetFetchFollowingFeeds,
        observe: this.feedTask.observeFollowingFeeds,
        stop: this.feedTask.stopObserveFollowingFeeds,
      },
    );
  }

  fetchAnnouncements(): Promise<Announcement[]> {
    return this.announcementTask.fetchAnnouncements();
  }

  /** Who has most points. */
  async fetchActiveUsers(): Promise<User[]> {
    const limit = ApplicationLimits.PaginationLimit.feeds;
    const { items } = await this.userTask.fetchActiveUsers({ limit });
    return items;
  }
}
