import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';

/** Whom the current user has blocked, at every moment. */
export class BlockedUsers {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly ids = new Set<string | undefined>();

  includes({ uuid }: User): boolean {
    return this.ids.has(uuid);
  }

  /** Resolves once they are known, or can't be found out for now. */
  observe(userId: string, onChange: () => void): Promise<void> {
    return new Promise((resolve) => {
      this.userTask.observeBlockedUsersUpdates(userId, {
        success: ({ added, deleted }) => {
          for (const { uuid } of added) this.ids.add(uuid);
          for (const { uuid } of deleted) this.ids.delete(uuid);
          resolve();
          onChange();
        },
        failure: () => resolve(),
      });
    });
  }

  stop() {
    this.userTask.stopObserveBlockedUsersUpdates();
  }
}
