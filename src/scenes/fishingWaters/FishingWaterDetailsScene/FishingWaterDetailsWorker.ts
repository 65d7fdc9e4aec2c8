/*
 * Fetches, observes, follows and unfollows one water, whose id is fixed when the worker is made,
 * and fetches counties by their ids. It keeps no results; they go straight to the caller.
 */
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';
import { User } from '@/data/models/User';

export class FishingWaterDetailsWorker {
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();
  private readonly countyTask = TaskConfigurator.instance.countyTask();

  constructor(private readonly fishingWaterId: string) {}

  fetchWater(): Promise<FishingWater> {
    return this.fishingWaterTask.fetchFishingWater(this.fishingWaterId);
  }

  /** A water that is gone, or can't be followed for now, stays as it was last seen. */
  observeWater(onChange: (water: FishingWater) => void) {
    // The task wants both callbacks, so failure is an empty function and onChange is simply not
    // called.
    const callbacks = { success: onChange, failure() {} };
    return this.fishingWaterTask.observeFishingWaterUpdates(this.fishingWaterId, callbacks);
  }

  /** The page can do without them. */
  fetchCounties(ids: string[]): Promise<County[]> {
    // A failure becomes an empty list, for which the presenter leaves out the counties row. The
    // other requests pass their failures on.
    return this.countyTask.fetchCountiesByIds(ids).catch(() => []);
  }

  fetchIsFollowed(): Promise<boolean> {
    const { fishingWaterId } = this;
    const userId = User.currentUser?.uuid ?? '';
    return this.fishingWaterTask.fetchFollowedFishingWater({ fishingWaterId, userId });
  }

  follow(): Promise<void> {
    return this.fishingWaterTask.followFishingWater(this.relation());
  }

  unfollow(): Promise<void> {
    return this.fishingWaterTask.unfollowFishingWater(this.relation());
  }

  /**
   * Reads the current user at each call, so following and unfollowing act for whoever is signed in
   * at that moment.
   */
  private relation() {
    const { fishingWaterId } = this;
    return { fishingWaterId, user: User.currentUser ?? new User() };
  }
}
