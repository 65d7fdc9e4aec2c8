/*
 * Turns each inactive period into the model of its cell, and gives the shared list presenter the
 * text for the end of the list.
 */
import { fill } from '@/core/helpers/fill';
import { Schedule } from '@/data/models/Schedule';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { FishingWaterInactivePeriodsCell } from './FishingWaterInactivePeriodsCell';
import { FishingWaterInactivePeriodsLocalization } from './FishingWaterInactivePeriodsLocalization';

/**
 * Taken off its class and called without a this.
 */
const { localizedDate } = Schedule.Inactivity;

export class FishingWaterInactivePeriodsPresenter extends ListPresenter<
  Schedule.Inactivity,
  FishingWaterInactivePeriodsCell.Model
> {
  protected override readonly noMoreItemsText =
    FishingWaterInactivePeriodsLocalization.instance.noMoreItemsText;

  protected override newCell({ startedAt, endedAt, description }: Schedule.Inactivity) {
    const { periodText } = ApplicationLocalization.instance;
    // A date without a text is passed on as an empty string, since the period text is built from
    // both sides.
    return fill(new FishingWaterInactivePeriodsCell.Model(), {
      title: periodText(localizedDate(startedAt) ?? '', localizedDate(endedAt) ?? ''),
      description,
    });
  }
}
