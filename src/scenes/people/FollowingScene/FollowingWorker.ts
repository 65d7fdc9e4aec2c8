import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class FollowingWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  constructor(private readonly userId: string) {}

  async fetchUser(): Promise<User> {
    const { user } = await this.userTask.fetchUser({ id: this.userId });
    return user;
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
