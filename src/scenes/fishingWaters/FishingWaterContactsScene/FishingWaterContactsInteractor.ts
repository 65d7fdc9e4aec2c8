/*
 * Lists the contacts of one fishing water, taken from the inherited worker and held with the page
 * limit for contacts.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Contact } from '@/data/models/Contact';
import { WaterInfoInteractor } from '../shared/WaterInfoInteractor';

export class FishingWaterContactsInteractor extends WaterInfoInteractor<Contact> {
  protected override newLists() {
    return [this.hold(this.worker.contacts(), ApplicationLimits.PaginationLimit.contacts)] as const;
  }
}
