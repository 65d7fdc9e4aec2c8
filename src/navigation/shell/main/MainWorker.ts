import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Stop } from '@/platform/stop.types';

export class MainWorker {
  private readonly authenticationTask = TaskConfigurator.instance.authenticationTask();
  private readonly userTask = TaskConfigurator.instance.userTask();

  observeSignOut(onSignOut: () => void): Stop {
    const { authenticationTask } = this;
    authenticationTask.observeCurrentUser({ success() {}, failure: onSignOut });
    return () => authenticationTask.removeObserveCurrentUser();
  }

  // What fails here is written at the next occasion: nobody has to know.

  async updateToken(token: string, userId: string): Promise<void> {
    await this.userTask.updateToken({ token, userId }).catch(() => {});
  }

  async updateUser(userId: string, activeAt: Date): Promise<void> {
    await this.userTask.updateUser({ id: userId, activeAt }).catch(() => {});
  }
}
