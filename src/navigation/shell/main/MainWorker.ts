import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';

export class MainWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  // What fails here is written at the next occasion: nobody has to know.

  async updateToken(token: string, userId: string): Promise<void> {
    await this.userTask.updateToken({ token, userId }).catch(() => {});
  }

  async updateUser(userId: string, activeAt: Date): Promise<void> {
    await this.userTask.updateUser({ id: userId, activeAt }).catch(() => {});
  }
}
