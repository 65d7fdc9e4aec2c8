import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';

export class MyProfileWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  observeUser(id: string, onChange: (user: User) => void) {
    const callbacks = { success: ({ user }: { user: User }) => onChange(user), failure() {} };
    this.userTask.observeUser({ id }, callbacks);
  }

  stopObserveUser() {
    this.userTask.stopObserveUser();
  }
}
