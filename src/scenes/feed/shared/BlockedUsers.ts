import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import type { Stop } from '@/platform/stop.types';

/** Whom the current user has blocked, at every moment. */
export class BlockedUsers {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly ids = new Set<string | undefined>();
  private known: Promise<void> | undefined;
  private onChange = () => {};
  private stopObserving: Stop | undefined;

  includes({ uuid }: User): boolean {
    return this.ids.has(uuid);
  }

  /**
   * Resolves once they are known, or can't be found out for now. Asked again, it only tells somebody
   * else of the changes.
   */
  observe(userId: string, onChange = () => {}): Promise<void> {
    this.onChange = onChange;
    this.known ??= new Promise((resolve) => {
      this.stopObserving = this.userTask.observeBlockedUsersUpdates(userId, {
        success: ({ added, deleted }) => {
          for (const { uuid } of added) this.ids.add(uuid);
          for (const { uuid } of deleted) this.ids.delete(uuid);
          resolve();
          this.onChange();
        },
        failure: () => resolve(),
      });
    });
    return this.known;
  }

  stop() {
    this.stopObserving?.();
  }
}
