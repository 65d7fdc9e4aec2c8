import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { pagesOf } from '@/scenes/shared/list/ListSource';

export class BlockedUsersWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly currentUserId = User.currentUser?.uuid ?? '';

  readonly blockedUsers = pagesOf(
    (page) => this.userTask.fetchBlockedUsers({ ...page, userId: this.currentUserId }),
    this.userTask.resetFetchBlockedUsers,
  );

  unblockUser(user: User): Promise<void> {
    return this.userTask.unblockUser({ currentUserId: this.currentUserId, user });
  }
}
