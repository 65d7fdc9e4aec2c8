/*
 * Loads the schedule of one fishing water as a list and opens the water's inactive periods on
 * request.
 */
import { WaterInfoInteractor } from '../shared/WaterInfoInteractor';
import type { WaterInfoWorker } from '../shared/WaterInfoWorker';

export class FishingWaterScheduleInteractor extends WaterInfoInteractor<WaterInfoWorker.ListedSchedule> {
  /**
   * The limit is 1, not one of the shared pagination limits.
   */
  protected override newLists() {
    return [this.hold(this.worker.schedule(), 1)] as const;
  }

  shouldOpenInactivePeriods() {
    this.router.navigateToFishingWaterInactivePeriods(this.fishingWaterId);
  }
}
