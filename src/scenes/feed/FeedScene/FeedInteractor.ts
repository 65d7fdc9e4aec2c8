/*
 * Runs two lists of feeds, everybody's and that of the people followed, along with the header, the
 * invitation timer and the banner for news. The worker comes from FeedHeadStart, so what was asked
 * early for this user is used here. List events go to the base class first and then on to the
 * tab's delegate or the presenter, while user actions lead to the router and the analytics.
 */
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import type { Feed } from '@/data/models/Feed';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import type { TabDelegate } from '@/navigation/SceneProps';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { RepeatingTimer } from '@/scenes/shared/RepeatingTimer';
import { invitation } from '@/ui/shared/presenters/invitation';
import { NewsInteractor } from '../shared/NewsInteractor';
import { FeedHeadStart } from './FeedHeadStart';
import { FeedHeaderInteractor } from './FeedHeaderInteractor';
import { FeedModels } from './FeedModels';
import type { FeedPresenter } from './FeedPresenter';

const { ButtonName, ScreenName } = AnalyticsEvent;
const { TabActionType } = FeedModels;
type TabActionType = FeedModels.TabActionType;

const TAB_BUTTONS = {
  [TabActionType.all]: ButtonName.tabAll,
  [TabActionType.following]: ButtonName.tabFollowing,
};
/**
 * In milliseconds. One tick brings the button's text in and the next takes it out, so a full round
 * lasts 20 seconds.
 */
const INVITATION_PERIOD = 10_000;

/** What everybody catches and writes, and what those do whom the user follows. */
export class FeedInteractor extends NewsInteractor<FeedPresenter> {
  /**
   * Fields are initialized from top to bottom, and blockedUsers and header are made from the
   * worker, so it has to stay first. FeedHeadStart lets go of a worker it hands out, so this field
   * is what keeps it.
   */
  private readonly worker = FeedHeadStart.instance.take(this.userId);
  protected override readonly blockedUsers = this.worker.blockedUsers;
  readonly header = new FeedHeaderInteractor(this.presenter, this.router, this.worker);
  private readonly analyticsManager = new AnalyticsManager();
  private readonly invitationTimer = new RepeatingTimer(
    INVITATION_PERIOD,
    () => this.presenter.presentFloatingButtonText(),
    this.lifetime,
  );

  constructor(
    presenter: FeedPresenter,
    router: SceneRouter,
    private readonly delegate: TabDelegate | undefined,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const { allFeeds } = this.worker;
    const followingFeeds = this.worker.followingFeeds(this.userId);
    // The same order as TabActionType: all, then following.
    return [this.holdCards(allFeeds), this.holdCards(followingFeeds)] as const;
  }

  override shouldSetupScene() {
    this.header.shouldSetupTimer();
    this.invitationTimer.start();
    super.shouldSetupScene();
  }

  override shouldFetchPage() {
    // The header is asked for along with the first page, so it is under way while the cards load.
    // The promise can be dropped, as prepareItems gets the same one if it is still running.
    if (this.shownList.pageCount === 0) void this.header.fetch();
    super.shouldFetchPage();
  }

  /** The first cards wait for the header, which would push them down under the reader's finger. */
  override async prepareItems(feeds: Feed[]) {
    const isFirst = this.shownList.pageCount === 0;
    // For later pages isFirst is false, which Promise.all takes as already done. As fetch doesn't
    // reject, a header that can't be had may delay the first cards but doesn't lose them.
    await Promise.all([super.prepareItems(feeds), isFirst && this.header.fetch()]);
  }

  shouldHandleTabAction(tab: TabActionType) {
    // A press that shouldSelectTab turns down isn't tracked.
    if (this.shouldSelectTab(tab)) this.trackPress(TAB_BUTTONS[tab]);
  }

  override listDidChange(list: HeldList<Feed>) {
    super.listDidChange(list);
    // Not limited to the first load: the delegate hears this at each change of a list that has a
    // page, so it has to bear repetition.
    if (list.pageCount > 0) this.delegate?.feedDidLoad();
  }

  // What is new

  override listDidReceiveNews(list: HeldList<Feed>, feeds: Feed[]) {
    super.listDidReceiveNews(list, feeds);
    // Takes the first feed left after the filter, so the feeds are expected newest first. Given a
    // hidden one, one of the user's own and two others, it picks the third; given only the first
    // two, there is neither dot nor banner.
    const [newest] = feeds.filter((feed) => !this.isHidden(feed) && !isCurrentUser(feed.user));
    if (!newest) return;
    this.delegate?.showDotTab();
    this.presenter.presentUpdatesBanner(newest);
  }

  shouldHandleBannerAction() {
    // The banner is taken away right here and doesn't wait for the scroll to arrive.
    this.presenter.presentScrollToTop();
    this.presenter.presentNoUpdatesBanner();
  }

  /** Who is at the top sees what is new. */
  shouldUpdateUpdatesBanner(offset: number) {
    // The offset can drop below 0 when the list is pulled past its top, so that counts as the top
    // too.
    if (offset <= 0) this.presenter.presentNoUpdatesBanner();
  }

  // Ways out

  shouldHandleNavigationLeaderboardAction() {
    this.router.navigateToLeaderboard();
    this.trackPress(ButtonName.navigationLeaderboard);
  }

  shouldHandleNavigationBestCatchesAction() {
    this.router.navigateToBestCatches();
    this.trackPress(ButtonName.navigationBestCatches);
  }

  shouldHandleFloatingButtonAction() {
    this.router.share(invitation());
    this.trackPress(ButtonName.floatShare);
  }

  private trackPress(button: AnalyticsEvent.ButtonName) {
    this.analyticsManager.trackPress(ScreenName.feed, button);
  }
}
