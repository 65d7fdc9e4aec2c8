import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { CrashManager } from '@/core/CrashManager';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import { searchCloud } from '@/platform/cloud/search';
import { hasNetwork } from '@/platform/network';
import type { Stop } from '@/platform/stop.types';
import { FeedHeadStart } from '@/scenes/feed/FeedScene/FeedHeadStart';
import { ApplicationModels } from './ApplicationModels';

const { Connection } = ApplicationModels;
type Connection = ApplicationModels.Connection;

/** Makes its tasks when they are needed, because the environment is chosen after the worker. */
export class ApplicationWorker {
  private readonly analyticsManager = new AnalyticsManager();
  private readonly crashManager = new CrashManager();

  /** Asked again, the phone must not tell what it found before. */
  async fetchInternetConnectionState(isRepeated: boolean): Promise<Connection> {
    const state = isRepeated ? NetInfo.refresh() : NetInfo.fetch();
    return state.then(toConnection, () => Connection.offline);
  }

  /** When it answers, the Internet is back for all who wait for it. */
  searchCloud() {
    if (TaskConfigurator.instance.environment !== TaskEnvironment.memory) searchCloud();
  }

  observeInternetConnectionState(onReport: (connection: Connection) => void): Stop {
    return NetInfo.addEventListener((state) => onReport(toConnection(state)));
  }

  /** Absent when nobody is signed in. */
  async fetchUser(): Promise<User | undefined> {
    const account = await this.fetchAccount();
    if (!account?.uuid) return undefined;
    const user = await this.fetchDetails(account.uuid);
    await this.analyticsManager.setUser(user);
    await this.crashManager.setUser(user);
    return user;
  }

  /** The feed needs no more than the account's id, so it doesn't wait for them. */
  private async fetchDetails(userId: string): Promise<User> {
    FeedHeadStart.instance.begin(userId);
    try {
      return await TaskConfigurator.instance.userTask().fetchUser(userId);
    } catch (error) {
      FeedHeadStart.instance.drop();
      throw error;
    }
  }

  /** Only the first answer counts: later ones belong to the screens that sign in and out. */
  private fetchAccount(): Promise<User | undefined> {
    const task = TaskConfigurator.instance.authenticationTask();
    return new Promise((resolve) => {
      const answer = (user?: User) => {
        task.removeObserveCurrentUser();
        resolve(user);
      };
      task.observeCurrentUser({ success: answer, failure: () => answer() });
    });
  }
}

function toConnection(state: NetInfoState): Connection {
  if (!hasNetwork(state)) return Connection.offline;
  return state.isInternetReachable ? Connection.online : Connection.unreachable;
}
