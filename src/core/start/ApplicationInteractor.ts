import { Configuration } from '@/core/Configuration';
import { EventManager } from '@/core/EventManager';
import { once } from '@/core/helpers/once';
import { Lifetime } from '@/core/Lifetime';
import { DependencyManager } from '@/core/managers/DependencyManager';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { SessionManager } from '@/core/managers/SessionManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { SQLManager } from '@/data/local/SQLManager';
import { User } from '@/data/models/User';
import type { Share } from '@/navigation/Share';
import { observeInternet, observeInternetReturn } from '@/platform/internet';
import { tidyPhotos } from '@/platform/photos/photoPicker';
import { ApplicationModels } from './ApplicationModels';
import type { ApplicationPresenter } from './ApplicationPresenter';
import { ApplicationWorker } from './ApplicationWorker';

const { Connection, SceneType } = ApplicationModels;
type Connection = ApplicationModels.Connection;
type SceneType = ApplicationModels.SceneType;

/** So long the splash waits without a word, in milliseconds. */
const PATIENCE = 8_000;

/** Starts the app step by step until it is clear what to show first. */
export class ApplicationInteractor {
  private readonly eventManager = EventManager.instance;
  private readonly userDefaultsManager = new UserDefaultsManager();
  private readonly worker = new ApplicationWorker();
  private readonly fetchUser = once(() => this.worker.fetchUser());
  /** Android can end the screens while the app's code lives on, and begin with new ones. */
  readonly lifetime = new Lifetime();
  private isFetchingConnection = false;
  private isWaitingForConnection = false;
  private isChoosingScene = false;

  constructor(
    private readonly model: ApplicationModels.Model,
    private readonly presenter: ApplicationPresenter,
  ) {}

  shouldSetupScene() {
    this.observeEvents();
    void tidyPhotos();
    void this.shouldSetupConfiguration();
  }

  shouldSelectScene(type: SceneType) {
    if (!this.lifetime.hasEnded) this.presenter.presentSetupScene(type);
  }

  private observeEvents() {
    const { eventManager, lifetime } = this;
    const enter = () => this.shouldSelectScene(SceneType.main);
    const leave = () => this.shouldSelectScene(SceneType.authentication);
    lifetime.add(eventManager.observeAuthenticationConnectEvent(enter));
    lifetime.add(eventManager.observeLoginEvent(enter));
    lifetime.add(eventManager.observeOnboardingPermissionsCompleteEvent(enter));
    lifetime.add(eventManager.observeUserSettingsLogoutEvent(leave));
    lifetime.add(eventManager.observeUserSettingsRemoveAccountEvent(leave));
  }

  // Set-up: when a step fails, the splash stays.

  private async shouldSetupConfiguration(): Promise<void> {
    Configuration.instance.loadValues();
    Configuration.instance.logValues();
    this.shouldSetupEnvironment();
    this.shouldSetupRemoteNotifications();
    await this.shouldSetupDependencies();
    this.shouldSetupInternetConnectionState();
    await this.shouldFetchInternetConnectionState();
  }

  private shouldSetupEnvironment() {
    const { environment } = Configuration.instance;
    TaskConfigurator.instance.environment =
      Object.values(TaskEnvironment).find((one) => one === environment) ?? TaskEnvironment.memory;
  }

  private shouldSetupRemoteNotifications() {
    const notifications = new RemoteNotificationsManager();
    void notifications.clearBadgeNumber();
    void notifications.createChannel();
  }

  private async shouldSetupDependencies(): Promise<void> {
    const { environment } = TaskConfigurator.instance;
    DependencyManager.instance.initialize(environment);
    DependencyManager.instance.setupGoogle();
    await DependencyManager.instance.setupFirebase();
    // On its way while the rest is set up, and while it shows whether the Internet answers.
    this.fetchUser().catch(() => {});
    DependencyManager.instance.setupBranch((share) => void this.shouldHandleShare(share));
    SQLManager.instance.initialize(environment);
    // A full phone may have no room for it. Then only the maps lack something.
    await SQLManager.instance.setupDatabase().catch(() => {});
  }

  // Connection

  private shouldSetupInternetConnectionState() {
    const follow = (connection: Connection) => this.handleConnectionReport(connection);
    this.lifetime.add(observeInternetReturn(() => follow(Connection.online)));
    // The phone may see no Internet where the cloud answers.
    this.lifetime.add(observeInternet((isOnline) => isOnline && follow(Connection.online)));
    this.lifetime.add(this.worker.observeInternetConnectionState(follow));
  }

  async shouldFetchInternetConnectionState(): Promise<void> {
    if (this.isFetchingConnection) return;
    this.isFetchingConnection = true;
    const connection = await this.worker.fetchInternetConnectionState(this.isWaitingForConnection);
    this.isFetchingConnection = false;
    if (connection === Connection.online) return this.goOn();
    if (connection === Connection.offline) this.waitForConnection();
    else this.waitWithoutWord();
  }

  /** The Internet may just be slow to answer. */
  private waitWithoutWord() {
    this.isWaitingForConnection = true;
    const timer = setTimeout(() => {
      const isSplash = this.model.sceneType === SceneType.splash;
      if (!this.isWaitingForConnection || !isSplash) return;
      this.worker.searchCloud();
      this.waitForConnection();
    }, PATIENCE);
    this.lifetime.add(() => clearTimeout(timer));
  }

  /** Only the splashes wait for a connection; the screens behind them have their own notice. */
  private handleConnectionReport(connection: Connection) {
    if (this.isFetchingConnection) return;
    const isSplash = this.model.sceneType === SceneType.splash;
    if (!isSplash && this.model.sceneType !== SceneType.noInternetSplash) return;
    if (connection === Connection.online && this.isWaitingForConnection) void this.goOn();
    if (connection === Connection.offline && isSplash) this.waitForConnection();
  }

  private waitForConnection() {
    this.isWaitingForConnection = true;
    this.shouldSelectScene(SceneType.noInternetSplash);
  }

  // The first scene

  private async goOn(): Promise<void> {
    this.isWaitingForConnection = false;
    if (this.lifetime.hasEnded || this.isChoosingScene) return;
    this.isChoosingScene = true;
    const sceneType = await this.firstScene();
    this.isChoosingScene = false;
    if (sceneType === SceneType.noInternetSplash) this.waitForConnection();
    else this.shouldSelectScene(sceneType);
  }

  private async firstScene(): Promise<SceneType> {
    if (!(await this.userDefaultsManager.fetchOnboardingCompletion())) return SceneType.onboarding;
    try {
      const user = await this.fetchUser();
      if (!user) return SceneType.authentication;
      User.currentUser = user;
    } catch (error) {
      if (error === OperationError.noInternetConnection) return SceneType.noInternetSplash;
      // Who can't be read is signed out, and if that fails, too, can still sign in anew.
      await SessionManager.instance.leavePhone().catch(() => {});
      return SceneType.authentication;
    }
    const isComplete = await this.userDefaultsManager.fetchOnboardingPermissionsCompletion();
    return isComplete ? SceneType.main : SceneType.onboardingPermissions;
  }

  /** Stored first: without a main scene nobody hears the event, and the next one reads the link. */
  private async shouldHandleShare(share: Share): Promise<void> {
    try {
      await this.userDefaultsManager.saveShare(share);
    } catch {
      return;
    }
    this.eventManager.sendClickShareEvent(share);
  }
}
