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

  readonly allFeeds: ListSource<Feed> = this.feedTask.allFeeds;

  followingFeeds(userId: string): ListSource<Feed> {
    return sourceOf(this.feedTask.followingFeeds, { userId });
  }

  fetchAnnouncements(): Promise<Announcement[]> {
    return this.announcementTask.fetchAnnouncements();
  }

  /** Who has most points. */
  async fetchActiveUsers(): Promise<User[]> {
    const limit = ApplicationLimits.PaginationLimit.feeds;
    const { items } = await this.userTask.activeUsers.fetchPage({ limit });
    return items;
  }
}
