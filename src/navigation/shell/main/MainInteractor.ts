import { EventManager } from '@/core/EventManager';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { SessionManager } from '@/core/managers/SessionManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { User } from '@/data/models/User';
import { observeAppInView } from '@/platform/appInView';
import { observeInternet, observeInternetReturn } from '@/platform/internet';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { MainModels } from './MainModels';
import type { MainPresenter } from './MainPresenter';
import type { MainRouter } from './MainRouter';
import { MainWorker } from './MainWorker';

const { Tab } = MainModels;
type Tab = MainModels.Tab;

/** They tell what is new, and who the user is, before anybody sees them. The others wait for that. */
const BUSY_TABS = [Tab.notifications, Tab.profile] as const;

const { Event } = EventManager;
/** What is rewarded with points, here and at once. */
const EXPERIENCE_EVENTS = [Event.addCatch, Event.addPost, Event.addFishingSpot] as const;

const { ButtonName } = AnalyticsEvent;
const TAB_BUTTONS = {
  [Tab.feed]: ButtonName.tabFeed,
  [Tab.fishingWaters]: ButtonName.tabFishingWaters,
  [Tab.add]: ButtonName.tabAdd,
  [Tab.notifications]: ButtonName.tabNotifications,
  [Tab.profile]: ButtonName.tabProfile,
};

export class MainInteractor extends SceneInteractor<MainPresenter, MainRouter> {
  private readonly model = new MainModels.Model();
  private readonly worker = new MainWorker();
  private readonly eventManager = EventManager.instance;
  private readonly analyticsManager = new AnalyticsManager();
  private readonly remoteNotificationsManager = new RemoteNotificationsManager((type, id) =>
    this.router.handleNotificationNavigation(type, id),
  );
  private readonly userDefaultsManager = new UserDefaultsManager();
  /** The opened links, one after the other. */
  private followedShares = Promise.resolve();
  /**
   * Writes wait for one another. So what nobody waits for is written one after the other, and only
   * once there is something to see.
   */
  private sendWhatCanWait = () => {};
  private writes = new Promise<void>((resolve) => {
    this.sendWhatCanWait = resolve;
  });

  override shouldSetupScene() {
    this.observeEvents();
    const { lifetime } = this;
    lifetime.add(observeAppInView((isInView) => this.handleView(isInView)));
    lifetime.add(
      observeInternet((isOnline) => this.presenter.presentNoInternetConnectionState(!isOnline)),
    );
    lifetime.add(observeInternetReturn(() => void this.shouldStoreToken()));
    lifetime.add(this.worker.observeSignOut(() => void SessionManager.instance.endedElsewhere()));
    this.shouldSetupRemoteNotifications();
    this.shouldHandleLatestShare();
    this.shouldUpdateUserDetails();
  }

  private observeEvents() {
    const { lifetime } = this;
    lifetime.add(this.eventManager.observeClickShareEvent(this.shouldHandleLatestShare));
    lifetime.add(this.eventManager.observeMyProfileEvent(this.showMyProfile));
    for (const event of EXPERIENCE_EVENTS) {
      const listener = (model: EventManager.Model) =>
        this.shouldHandleExperienceEvent(event, model);
      lifetime.add(this.eventManager.observeEvent(event, listener));
    }
  }

  private handleView(isInView: boolean) {
    if (isInView) {
      this.remoteNotificationsManager.registerReceiveMessage();
      // The user may have been to the system's settings.
      void this.shouldStoreToken();
      this.shouldUpdateUserDetails();
    } else {
      this.remoteNotificationsManager.unregisterReceiveMessage();
    }
  }

  /** The feed's first cards are there. */
  shouldStartWhatCanWait() {
    this.sendWhatCanWait();
    this.presenter.presentStartTabs(BUSY_TABS);
  }

  // Tabs

  /** A tab that is being tapped asks for its content before the finger has left. */
  shouldStartTab(tab: MainModels.ScreenTab) {
    this.presenter.presentStartTabs([tab]);
  }

  shouldHandleTabSelection(tab: Tab) {
    if (tab === Tab.add) this.presenter.presentAddActionSheet();
    else this.selectTab(tab);
    this.trackPress(TAB_BUTTONS[tab]);
  }

  private readonly showMyProfile = () => this.shouldHandleTabSelection(Tab.profile);

  private selectTab(tab: MainModels.ScreenTab) {
    const { model } = this;
    if (model.showDotTabs.includes(tab)) {
      model.showDotTabs = model.showDotTabs.filter((one) => one !== tab);
      this.presenter.presentShowDotTabs(model.showDotTabs);
    }
    if (tab === model.selectedTab) return;
    model.selectedTab = tab;
    this.presenter.presentSelectTab(tab);
  }

  shouldShowDotTab(tab: MainModels.ScreenTab) {
    const { model } = this;
    if (tab === model.selectedTab || model.showDotTabs.includes(tab)) return;
    model.showDotTabs = [...model.showDotTabs, tab];
    this.presenter.presentShowDotTabs(model.showDotTabs);
  }

  // What was added, and what it is worth

  private shouldHandleExperienceEvent(
    event: MainModels.ExperienceEvent,
    { entity }: EventManager.Model,
  ) {
    const { presenter, router } = this;
    presenter.presentExperienceAlert(event, () => {
      const share = presenter.share(entity);
      if (share) router.share(share);
      this.trackPress(ButtonName.alertActionShare);
    });
  }

  // Opened links. Each is stored before it is announced, and the store is what counts here: a link
  // that is opened while this screen comes up is both read and announced, but followed once.

  private readonly shouldHandleLatestShare = () => {
    this.followedShares = this.followedShares.then(() => this.followStoredShare()).catch(() => {});
  };

  private async followStoredShare(): Promise<void> {
    const share = await this.userDefaultsManager.fetchShare();
    if (!share) return;
    this.router.handleShareNavigation(share);
    await this.userDefaultsManager.deleteShare();
  }

  // Push messages

  private shouldSetupRemoteNotifications() {
    const notifications = this.remoteNotificationsManager;
    this.lifetime.add(() => notifications.unregister());
    void notifications.getInitialNotification();
    notifications.registerForegroundEvent();
    notifications.registerReceiveMessage();
    notifications.registerNotificationAppOpened();
    void this.shouldStoreToken();
    notifications.refreshToken((token) => this.updateToken(token));
  }

  /** If the user allows messages. */
  private async shouldStoreToken() {
    const notifications = this.remoteNotificationsManager;
    if ((await notifications.getNotificationSettings()) !== 'authorized') return;
    const token = await notifications.fetchToken();
    if (token !== undefined) this.updateToken(token);
  }

  // What the backend knows of this device and its user

  private updateToken(token: string) {
    const userId = User.currentUser?.uuid;
    if (!userId) return;
    this.writes = this.writes.then(async () => {
      // Whoever is leaving gets nothing more here.
      if (!SessionManager.instance.ending) await this.worker.updateToken(token, userId);
    });
  }

  private shouldUpdateUserDetails() {
    const userId = User.currentUser?.uuid;
    if (!userId || this.model.isUpdatingUser) return;
    this.model.isUpdatingUser = true;
    this.writes = this.writes.then(async () => {
      await this.worker.updateUser(userId, new Date());
      this.model.isUpdatingUser = false;
    });
  }

  private trackPress(buttonName: AnalyticsEvent.ButtonName) {
    this.analyticsManager.trackPress(AnalyticsEvent.ScreenName.main, buttonName);
  }
}
