import type { Lifetime } from '@/core/Lifetime';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class FollowingWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  constructor(private readonly userId: string) {}

  /** Done when the person is found. Their later changes are told, too. */
  observeUser(onChange: (user: User) => void, lifetime: Lifetime): Promise<void> {
    return new Promise((resolve, reject) => {
      const success = (user: User) => {
        onChange(user);
        resolve();
      };
      lifetime.add(this.userTask.observeUser(this.userId, { success, failure: reject }));
    });
  }

  followedUsers() {
    return sourceOf(this.userTask.following, { userId: this.userId });
  }

  followedFishingWaters() {
    return sourceOf(this.fishingWaterTask.followedWaters, { userId: this.userId });
  }
}
