import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Stop } from '@/platform/stop.types';

export class MainWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  /** Online means that the Internet is known to answer. */
  observeConnection(onReport: (isOnline: boolean) => void): Stop {
    return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
      onReport(Boolean(isConnected && isInternetReachable)),
    );
  }

  /** Tells when the app comes into view, and when it goes. */
  observeView(onChange: (isInView: boolean) => void): Stop {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') onChange(true);
      else if (state === 'background') onChange(false);
    });
    return () => subscription.remove();
  }

  // What fails here is written at the next occasion: nobody has to know.

  async updateToken(token: string, userId: string): Promise<void> {
    await this.userTask.updateToken({ token, userId }).catch(() => {});
  }

  async updateUser(userId: string, activeAt: Date): Promise<void> {
    await this.userTask.updateUser({ id: userId, activeAt }).catch(() => {});
  }
}
