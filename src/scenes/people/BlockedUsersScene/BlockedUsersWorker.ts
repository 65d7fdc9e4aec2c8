import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { pagesIn } from '@/scenes/shared/list/ListSource';

export class BlockedUsersWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly currentUserId = User.currentUser?.uuid ?? '';

  readonly blockedUsers = pagesIn(this.userTask.blockedUsers, { userId: this.currentUserId });

  unblockUser(user: User): Promise<void> {
    return this.userTask.unblockUser({ currentUserId: this.currentUserId, user });
  }

  fetchIsBlocked({ uuid: userId = '' }: User): Promise<boolean> {
    return this.userTask.fetchBlockedUser({ currentUserId: this.currentUserId, userId });
  }
}
