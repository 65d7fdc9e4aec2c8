import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';

export class MyProfileWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  observeUser(id: string, onChange: (user: User) => void) {
    return this.userTask.observeUser(id, { success: onChange, failure() {} });
  }
}
