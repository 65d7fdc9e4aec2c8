import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';

export class UserProfileWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly currentUser = User.currentUser ?? new User();
  private readonly currentUserId = this.currentUser.uuid ?? '';

  constructor(private readonly userId: string) {}

  fetchUser(): Promise<User> {
    return this.userTask.fetchUser(this.userId);
  }

  /** Somebody who has left, or can't be followed for now, stays as they were last seen. */
  observeUser(onChange: (user: User) => void) {
    return this.userTask.observeUser(this.userId, { success: onChange, failure() {} });
  }

  fetchIsFollowed(): Promise<boolean> {
    const { currentUserId, userId } = this;
    return this.userTask.fetchFollowedUser({ currentUserId, userId });
  }

  follow(): Promise<void> {
    const { userId, currentUser } = this;
    return this.userTask.followUser({ userId, currentUser });
  }

  unfollow(): Promise<void> {
    const { userId, currentUser } = this;
    return this.userTask.unfollowUser({ userId, currentUser });
  }

  fetchIsBlocked(): Promise<boolean> {
    const { currentUserId, userId } = this;
    return this.userTask.fetchBlockedUser({ currentUserId, userId });
  }

  /** The list of blocked people shows their names. */
  block(user: User): Promise<void> {
    return this.userTask.blockUser({ currentUserId: this.currentUserId, user });
  }

  unblock(user: User): Promise<void> {
    return this.userTask.unblockUser({ currentUserId: this.currentUserId, user });
  }
}
