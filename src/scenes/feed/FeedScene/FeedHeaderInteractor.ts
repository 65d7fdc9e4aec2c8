/*
 * Fetches the announcements and the active users, remembers them and hands them to the presenter.
 * The two requests run side by side and fail apart: each result is presented when it arrives, with
 * the other part empty until then. A timer turns the announcement pages and a settled swipe
 * restarts it; both set the page through selectAnnouncement. As the header's delegate it also
 * sends presses on to the router.
 */
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import type { Announcement } from '@/data/models/Announcement';
import type { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { RepeatingTimer } from '@/scenes/shared/RepeatingTimer';
import type { FeedHeaderView } from './FeedHeaderView';
import type { FeedPresenter } from './FeedPresenter';
import type { FeedWorker } from './FeedWorker';
import { visibleAnnouncements } from './visibleAnnouncements';

const { ButtonName, ScreenName } = AnalyticsEvent;
const ANNOUNCEMENT_PERIOD = 6_000;

/** What stands above the feed: notices that take turns, and who has most points. */
export class FeedHeaderInteractor implements FeedHeaderView.Delegate {
  /** Absent as long as they are not known. */
  private announcements: Announcement[] | undefined;
  private activeUsers: User[] | undefined;
  /**
   * Kept here because present builds the whole header anew; without it, late active users would
   * throw the reader back to the first page.
   */
  private selectedIndex = 0;
  private fetching: Promise<void> | undefined;
  private readonly analyticsManager = new AnalyticsManager();
  private readonly announcementTimer: RepeatingTimer;

  constructor(
    private readonly presenter: FeedPresenter,
    private readonly router: SceneRouter,
    private readonly worker: FeedWorker,
  ) {
    this.announcementTimer = new RepeatingTimer(
      ANNOUNCEMENT_PERIOD,
      () => this.selectNextAnnouncement(),
      router.lifetime,
    );
  }

  shouldSetupTimer() {
    this.announcementTimer.start();
  }

  /** Asks for what is missing. What can't be had is left out. */
  fetch(): Promise<void> {
    // Callers that come during a fetch get the same promise. allSettled doesn't reject, so it can
    // be awaited without a catch, and one failed half doesn't hold back the other.
    this.fetching ??= Promise.allSettled([this.fetchAnnouncements(), this.fetchActiveUsers()]).then(
      () => {
        // Cleared so that a later call can try again. It then asks only for the half that failed,
        // since the other has its field set.
        this.fetching = undefined;
      },
    );
    return this.fetching;
  }

  private async fetchAnnouncements() {
    // Only undefined counts as unknown. An empty list is an answer and isn't asked for again.
    if (this.announcements) return;
    this.announcements = visibleAnnouncements(await this.worker.fetchAnnouncements());
    // The first page gets a full period from the moment it is there, not from when the timer was
    // started.
    this.announcementTimer.restart();
    this.present();
  }

  private async fetchActiveUsers() {
    if (this.activeUsers) return;
    this.activeUsers = await this.worker.fetchActiveUsers();
    this.present();
  }

  private present() {
    const { announcements = [], activeUsers = [], selectedIndex } = this;
    this.presenter.presentHeader(announcements, selectedIndex, activeUsers);
  }

  private selectNextAnnouncement() {
    const { length } = this.announcements ?? [];
    // With three announcements the index goes 0, 1, 2 and then (2 + 1) % 3 = 0. A length of 1 or 0
    // changes nothing, which also keeps out a remainder by 0.
    if (length > 1) this.selectAnnouncement((this.selectedIndex + 1) % length);
  }

  private selectAnnouncement(index: number) {
    this.selectedIndex = index;
    this.presenter.presentAnnouncementState(index);
  }

  feedHeaderViewAnnouncementsOnScrollAnnouncement(index: number) {
    this.selectAnnouncement(index);
    // The page the reader swiped to gets a full period before the next turn.
    this.announcementTimer.restart();
  }

  feedHeaderViewAnnouncementsOnPressAnnouncement({ url }: Announcement) {
    // An announcement without a URL is for reading only, so a press on it isn't tracked either.
    if (!url) return;
    this.router.openUrl(url);
    this.analyticsManager.trackPress(ScreenName.feed, ButtonName.headerAnnouncement);
  }

  feedHeaderViewActiveUsersOnPressTitle() {
    this.router.navigateToLeaderboard();
    this.analyticsManager.trackPress(ScreenName.feed, ButtonName.headerLeaderboard);
  }

  feedHeaderViewActiveUsersOnPressUser(user: User) {
    if (user.uuid) this.router.navigateToUserProfile(user.uuid);
  }
}
