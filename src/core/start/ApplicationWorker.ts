import NetInfo from '@react-native-community/netinfo';
import { CrashManager } from '@/core/CrashManager';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';

/** Made once the environment is chosen, so that its tasks belong to it. */
export class ApplicationWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly authenticationTask = TaskConfigurator.instance.authenticationTask();
  private readonly analyticsManager = new AnalyticsManager();
  private readonly crashManager = new CrashManager();
  private readonly remoteNotificationsManager = new RemoteNotificationsManager();

  constructor(private readonly delegate: ApplicationWorker.Delegate) {}

  async fetchInternetConnectionState(): Promise<void> {
    const state = await NetInfo.fetch().catch(() => null);
    if (!state?.isConnected) {
      this.delegate.failureDidFetchInternetConnectionStateNotConnected();
    } else if (!state.isInternetReachable) {
      this.delegate.failureDidFetchInternetConnectionStateInternetNotReachable();
    } else {
      this.delegate.successDidFetchInternetConnectionState();
    }
  }

  fetchCurrentUser() {
    this.authenticationTask.observeCurrentUser({
      success: (user) => this.delegate.successDidFetchCurrentUser(user),
      failure: (error) => this.delegate.failureDidFetchCurrentUser(error),
    });
  }

  removeObserveCurrentUser() {
    this.authenticationTask.removeObserveCurrentUser();
  }

  async fetchCurrentUserDetails(id: string): Promise<void> {
    let user: User;
    try {
      ({ user } = await this.userTask.fetchUser({ id }));
    } catch (error) {
      this.delegate.failureDidFetchCurrentUserDetails(OperationError.fromError(error));
      return;
    }
    await this.analyticsManager.setUser(user);
    await this.crashManager.setUser(user);
    this.delegate.successDidFetchCurrentUserDetails(user);
  }

  async signOutUser(): Promise<void> {
    await this.remoteNotificationsManager.clearNotifications();
    await this.remoteNotificationsManager.clearBadgeNumber();
    await this.analyticsManager.removeUser();
    await this.crashManager.setUser();
    try {
      await this.authenticationTask.logout();
    } catch (error) {
      this.delegate.failureDidSignOutUser(OperationError.fromError(error));
      return;
    }
    this.delegate.successDidSignOutUser();
  }
}

export namespace ApplicationWorker {
  export interface Delegate {
    successDidFetchInternetConnectionState(): void;
    failureDidFetchInternetConnectionStateNotConnected(): void;
    failureDidFetchInternetConnectionStateInternetNotReachable(): void;
    successDidFetchCurrentUser(user: User): void;
    failureDidFetchCurrentUser(error: OperationError): void;
    successDidFetchCurrentUserDetails(user: User): void;
    failureDidFetchCurrentUserDetails(error: OperationError): void;
    successDidSignOutUser(): void;
    failureDidSignOutUser(error: OperationError): void;
  }
}
