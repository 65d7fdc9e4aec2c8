import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { Configuration } from '@/core/Configuration';
import { EventManager } from '@/core/EventManager';
import { DependencyManager } from '@/core/managers/DependencyManager';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { SQLManager } from '@/data/local/SQLManager';
import { User } from '@/data/models/User';
import type { Share } from '@/navigation/Share';
import type { Stop } from '@/platform/stop.types';
import { ApplicationModels } from './ApplicationModels';
import type { ApplicationPresenter } from './ApplicationPresenter';
import { ApplicationWorker } from './ApplicationWorker';

const { SceneType } = ApplicationModels;
type SceneType = ApplicationModels.SceneType;

/** Starts the app step by step until it is clear what to show first. */
export class ApplicationInteractor
  implements ApplicationWorker.Delegate, UserDefaultsManager.Delegate, DependencyManager.Delegate
{
  private readonly model = new ApplicationModels.Model();
  private readonly eventManager = EventManager.instance;
  private readonly userDefaultsManager = new UserDefaultsManager(this);
  private worker?: ApplicationWorker;
  private stopConnectionListener?: Stop;
  private isEnded = false;

  constructor(private readonly presenter: ApplicationPresenter) {}

  shouldSelectScene({ type }: ApplicationModels.SetupScene.Request) {
    this.setupScene(type);
  }

  private setupScene(type: SceneType) {
    if (this.isEnded) return;
    this.model.sceneType = type;
    this.presenter.presentSetupScene({ type });
  }

  // Set-up: when a step fails, the splash stays.

  async shouldSetupConfiguration(): Promise<void> {
    await Configuration.instance.loadValues();
    Configuration.instance.logValues();
    this.shouldSetupEnvironment();
    this.worker = new ApplicationWorker(this);
    this.shouldSetupRemoteNotifications();
    await this.shouldSetupDependencies();
    this.shouldSetupInternetConnectionState();
    this.shouldFetchInternetConnectionState();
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
    DependencyManager.instance.initialize(environment, this);
    DependencyManager.instance.setupGoogle();
    await DependencyManager.instance.setupFirebase();
    DependencyManager.instance.setupBranch();
    SQLManager.instance.initialize(environment);
    await SQLManager.instance.setupDatabase();
  }

  // Connection

  private shouldSetupInternetConnectionState() {
    if (this.isEnded) return;
    this.stopConnectionListener ??= NetInfo.addEventListener((state) =>
      this.handleConnectionReport(state),
    );
  }

  shouldRemoveInternetConnectionState() {
    this.isEnded = true;
    this.stopConnectionListener?.();
    this.stopConnectionListener = undefined;
  }

  shouldFetchInternetConnectionState() {
    if (this.model.isFetchingInternetConnectionState) return;
    this.model.isFetchingInternetConnectionState = true;
    void this.worker?.fetchInternetConnectionState();
  }

  /** Only the splashes wait for a connection; the screens behind them have their own notice. */
  private handleConnectionReport({ isConnected, isInternetReachable }: NetInfoState) {
    const { model } = this;
    if (model.isFetchingInternetConnectionState) return;
    if (model.sceneType !== SceneType.splash && model.sceneType !== SceneType.noInternetSplash) {
      return;
    }
    if (isConnected && isInternetReachable && model.shouldCheckInternetConnectionState) {
      model.shouldCheckInternetConnectionState = false;
      this.shouldFetchOnboardingCompletion();
    } else if (!isConnected && model.sceneType === SceneType.splash) {
      this.waitForConnection();
    }
  }

  private waitForConnection() {
    this.model.shouldCheckInternetConnectionState = true;
    this.setupScene(SceneType.noInternetSplash);
  }

  successDidFetchInternetConnectionState() {
    this.model.isFetchingInternetConnectionState = false;
    this.model.shouldCheckInternetConnectionState = false;
    this.shouldFetchOnboardingCompletion();
  }

  failureDidFetchInternetConnectionStateInternetNotReachable() {
    this.model.isFetchingInternetConnectionState = false;
    this.model.shouldCheckInternetConnectionState = true;
  }

  failureDidFetchInternetConnectionStateNotConnected() {
    this.model.isFetchingInternetConnectionState = false;
    this.waitForConnection();
  }

  // Onboarding

  private shouldFetchOnboardingCompletion() {
    void this.userDefaultsManager.fetchOnboardingCompletion();
  }

  successDidFetchOnboardingCompletion(isComplete: boolean) {
    if (isComplete) this.fetchCurrentUser();
    else this.setupScene(SceneType.onboarding);
  }

  failureDidFetchOnboardingCompletion() {
    this.setupScene(SceneType.onboarding);
  }

  // Who is signed in

  private fetchCurrentUser() {
    if (this.isEnded || this.model.isFetchingCurrentUser) return;
    this.model.isFetchingCurrentUser = true;
    this.worker?.fetchCurrentUser();
  }

  successDidFetchCurrentUser({ uuid }: User) {
    this.endFetchingCurrentUser();
    if (uuid) this.fetchCurrentUserDetails(uuid);
    else this.signOutUser();
  }

  failureDidFetchCurrentUser() {
    this.endFetchingCurrentUser();
    this.setupScene(SceneType.authentication);
  }

  /** Only the first answer counts: later ones belong to the screens that sign in and out. */
  private endFetchingCurrentUser() {
    this.model.isFetchingCurrentUser = false;
    this.worker?.removeObserveCurrentUser();
  }

  private fetchCurrentUserDetails(id: string) {
    if (this.model.isFetchingCurrentUserDetails) return;
    this.model.isFetchingCurrentUserDetails = true;
    void this.worker?.fetchCurrentUserDetails(id);
  }

  successDidFetchCurrentUserDetails(user: User) {
    this.model.isFetchingCurrentUserDetails = false;
    User.currentUser = user;
    void this.userDefaultsManager.fetchOnboardingPermissionsCompletion();
  }

  failureDidFetchCurrentUserDetails(error: OperationError) {
    this.model.isFetchingCurrentUserDetails = false;
    if (error.isEqualTo(OperationError.noInternetConnection)) this.waitForConnection();
    else this.signOutUser();
  }

  successDidFetchOnboardingPermissionsCompletion(isComplete: boolean) {
    this.setupScene(isComplete ? SceneType.main : SceneType.onboardingPermissions);
  }

  failureDidFetchOnboardingPermissionsCompletion() {
    this.setupScene(SceneType.onboardingPermissions);
  }

  // A user who can't be read is signed out.

  private signOutUser() {
    if (this.model.isSigningOutUser) return;
    this.model.isSigningOutUser = true;
    void this.worker?.signOutUser();
  }

  successDidSignOutUser() {
    this.model.isSigningOutUser = false;
    this.setupScene(SceneType.authentication);
  }

  failureDidSignOutUser() {
    this.successDidSignOutUser();
  }

  /** Stored first: without a main scene nobody hears the event, and the next one reads the link. */
  async dependencyManagerOnClickBranchShareLink(
    _manager: DependencyManager,
    share: Share,
  ): Promise<void> {
    try {
      await this.userDefaultsManager.saveShare(share);
    } catch {
      return;
    }
    this.eventManager.sendClickShareEvent(share);
  }
}
