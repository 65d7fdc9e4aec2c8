import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { CrashManager } from '@/core/CrashManager';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import type { Stop } from '@/platform/stop.types';
import { ApplicationModels } from './ApplicationModels';

const { Connection } = ApplicationModels;
type Connection = ApplicationModels.Connection;

/** Makes its tasks when they are needed, because the environment is chosen after the worker. */
export class ApplicationWorker {
  private readonly analyticsManager = new AnalyticsManager();
  private readonly crashManager = new CrashManager();

  async fetchInternetConnectionState(): Promise<Connection> {
    return NetInfo.fetch().then(toConnection, () => Connection.offline);
  }

  observeInternetConnectionState(onReport: (connection: Connection) => void): Stop {
    return NetInfo.addEventListener((state) => onReport(toConnection(state)));
  }

  /** Only the first answer counts: later ones belong to the screens that sign in and out. */
  fetchCurrentUser(): Promise<User> {
    const task = TaskConfigurator.instance.authenticationTask();
    const answer = new Promise<User>((resolve, reject) =>
      task.observeCurrentUser({ success: resolve, failure: reject }),
    );
    return answer.finally(() => task.removeObserveCurrentUser());
  }

  async fetchCurrentUserDetails(id: string): Promise<User> {
    const { user } = await TaskConfigurator.instance.userTask().fetchUser({ id });
    await this.analyticsManager.setUser(user);
    await this.crashManager.setUser(user);
    return user;
  }

  async signOutUser(): Promise<void> {
    const notifications = new RemoteNotificationsManager();
    await notifications.clearNotifications();
    await notifications.clearBadgeNumber();
    await this.analyticsManager.removeUser();
    await this.crashManager.setUser();
    await TaskConfigurator.instance.authenticationTask().logout();
  }
}

function toConnection({ isConnected, isInternetReachable }: NetInfoState): Connection {
  if (!isConnected) return Connection.offline;
  return isInternetReachable ? Connection.online : Connection.unreachable;
}
