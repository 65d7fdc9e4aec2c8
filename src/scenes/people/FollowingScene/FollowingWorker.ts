import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class FollowingWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  constructor(private readonly userId: string) {}

  /** Done when the person is found. Their later changes are told, too. */
  observeUser(onChange: (user: User) => void): Promise<void> {
    return new Promise((resolve, reject) => {
      const success = (user: User) => {
        onChange(user);
        resolve();
      };
      this.userTask.observeUser(this.userId, { success, failure: reject });
    });
  }

  stopObserveUser() {
    this.userTask.stopObserveUser();
  }

  followedUsers() {
    return sourceOf(this.userTask.following, { userId: this.userId });
  }

  followedFishingWaters() {
    return sourceOf(this.fishingWaterTask.followedWaters, { userId: this.userId });
  }
}
