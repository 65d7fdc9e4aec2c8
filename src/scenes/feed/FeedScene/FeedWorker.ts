import { ApplicationLimits } from '@/core/ApplicationLimits';
import { once } from '@/core/helpers/once';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import { askedEarly } from '@/scenes/shared/list/askedEarly';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';
import { BlockedUsers } from '../shared/BlockedUsers';

const { feeds: limit } = ApplicationLimits.PaginationLimit;

export class FeedWorker {
  private readonly feedTask = TaskConfigurator.instance.feedTask();
  private readonly announcementTask = TaskConfigurator.instance.announcementTask();
  private readonly userTask = TaskConfigurator.instance.userTask();

  readonly blockedUsers = new BlockedUsers();
  allFeeds: ListSource<Feed> = this.feedTask.allFeeds;

  followingFeeds(userId: string): ListSource<Feed> {
    return sourceOf(this.feedTask.followingFeeds, { userId });
  }

  readonly fetchAnnouncements = once(() => this.announcementTask.fetchAnnouncements());

  /** Who has most points. */
  readonly fetchActiveUsers = once(async () => {
    const { items } = await this.userTask.activeUsers.fetchPage({ limit });
    return items;
  });

  /** All that the first cards wait for. */
  askEarly(userId: string) {
    this.allFeeds = askedEarly(this.feedTask.allFeeds, { limit, date: new Date() });
    void this.blockedUsers.observe(userId);
    this.fetchAnnouncements().catch(() => {});
    this.fetchActiveUsers().catch(() => {});
  }

  forget() {
    this.feedTask.allFeeds.reset();
    this.blockedUsers.stop();
  }
}
