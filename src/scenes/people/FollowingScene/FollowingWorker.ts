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
    const { userTask, userId } = this;
    return sourceOf(
      { userId },
      {
        fetchPage: userTask.fetchUserFollowing,
        reset: userTask.resetFetchUserFollowing,
        observe: userTask.observeUserFollowingUpdates,
        stop: userTask.stopObserveUserFollowingUpdates,
      },
    );
  }

  followedFishingWaters() {
    const { fishingWaterTask, userId } = this;
    return sourceOf(
      { userId },
      {
        fetchPage: fishingWaterTask.fetchFishingWatersFollowing,
        reset: fishingWaterTask.resetFetchFishingWatersFollowing,
        observe: fishingWaterTask.observeFishingWatersFollowingUpdates,
        stop: fishingWaterTask.stopObserveFishingWatersFollowingUpdates,
      },
    );
  }
}
