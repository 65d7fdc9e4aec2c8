/*
 * Loads the services of one fishing water page by page, and answers a request for an appointment
 * by opening the water's contacts.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Service } from '@/data/models/Service';
import { WaterInfoInteractor } from '../shared/WaterInfoInteractor';

export class FishingWaterServicesInteractor extends WaterInfoInteractor<Service> {
  /**
   * `as const` types the result as a tuple of exactly one list.
   */
  protected override newLists() {
    return [this.hold(this.worker.services(), ApplicationLimits.PaginationLimit.services)] as const;
  }

  /** Appointments are made by phone. */
  shouldRequestAppointment() {
    this.router.navigateToFishingWaterContacts(this.fishingWaterId);
  }
}
