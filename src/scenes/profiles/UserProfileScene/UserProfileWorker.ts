import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';

export class UserProfileWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly currentUser = User.currentUser ?? new User();
  private readonly currentUserId = this.currentUser.uuid ?? '';

  constructor(private readonly userId: string) {}

  async fetchUser(): Promise<User> {
    return (await this.userTask.fetchUser({ id: this.userId })).user;
  }

  /** Somebody who has left, or can't be followed for now, stays as they were last seen. */
  observeUser(onChange: (user: User) => void) {
    const callbacks = { success: ({ user }: { user: User }) => onChange(user), failure() {} };
    this.userTask.observeUser({ id: this.userId }, callbacks);
  }

  stopObserveUser() {
    this.userTask.stopObserveUser();
  }

  async fetchIsFollowed(): Promise<boolean> {
    const { currentUserId, userId } = this;
    return (await this.userTask.fetchFollowedUser({ currentUserId, userId })).isFollowed;
  }

  follow(): Promise<void> {
    const { userId, currentUser } = this;
    return this.userTask.followUser({ userId, currentUser });
  }

  unfollow(): Promise<void> {
    const { userId, currentUser } = this;
    return this.userTask.unfollowUser({ userId, currentUser });
  }

  async fetchIsBlocked(): Promise<boolean> {
    const { currentUserId, userId } = this;
    return (await this.userTask.fetchBlockedUser({ currentUserId, userId })).isBlocked;
  }

  /** The list of blocked people shows their names. */
  block(user: User): Promise<void> {
    return this.userTask.blockUser({ currentUserId: this.currentUserId, user });
  }

  unblock(user: User): Promise<void> {
    return this.userTask.unblockUser({ currentUserId: this.currentUserId, user });
  }
}
