/*
 * Turns a service into the model of its cell, with the price already written out as text in the
 * device's number format and with its currency.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { fill } from '@/core/helpers/fill';
import type { Service } from '@/data/models/Service';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { FishingWaterServicesLocalization } from './FishingWaterServicesLocalization';
import { ServiceCell } from './ServiceCell';

export class FishingWaterServicesPresenter extends ListPresenter<Service, ServiceCell.Model> {
  protected override readonly noMoreItemsText =
    FishingWaterServicesLocalization.instance.noMoreItemsText;

  protected override newCell({ uuid, name, description, price }: Service) {
    return fill(new ServiceCell.Model(), {
      id: uuid,
      name,
      description,
      price: priceText(price),
    });
  }
}

/** "160 RON", and "12,5 RON" where the device writes a comma. */
function priceText(price: number): string {
  // An undefined locale means the device's own. Two is the most decimals shown, not the least: 160
  // stays "160", 12.5 gets no extra zero, and 12.346 is rounded to 12.35 (or 12,35).
  const amount = price.toLocaleString(undefined, { maximumFractionDigits: 2 });
  return ApplicationLocalization.instance.priceText(amount, ApplicationLimits.Units.ron);
}
