/*
 * Supplies the base interactor with the one list this page has, the worker's inactive periods.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Schedule } from '@/data/models/Schedule';
import { WaterInfoInteractor } from '../shared/WaterInfoInteractor';

export class FishingWaterInactivePeriodsInteractor extends WaterInfoInteractor<Schedule.Inactivity> {
  /**
   * The limit handed over with the list is the one set for inactive periods.
   */
  protected override newLists() {
    return [
      this.hold(this.worker.inactivePeriods(), ApplicationLimits.PaginationLimit.inactivePeriods),
    ] as const;
  }
}
