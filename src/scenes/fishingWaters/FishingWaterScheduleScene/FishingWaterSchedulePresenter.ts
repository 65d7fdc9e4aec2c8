/*
 * Turns a listed schedule into the model of the week cell. The seven days become rows, Monday
 * first, with a localized title and the hours that openingHours makes of the schedule and the day.
 */
import type { Schedule } from '@/data/models/Schedule';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { openingHours } from '../shared/openingHours';
import type { WaterInfoWorker } from '../shared/WaterInfoWorker';
import { FishingWaterScheduleCell } from './FishingWaterScheduleCell';

export class FishingWaterSchedulePresenter extends ListPresenter<
  WaterInfoWorker.ListedSchedule,
  FishingWaterScheduleCell.Model
> {
  /** A week has an end. */
  protected override readonly noMoreItemsText = undefined;
  /**
   * Without an empty state the scene needs no text for a water that has no schedule.
   */
  protected override readonly hasEmptyState = false;

  protected override newCell({ schedule }: WaterInfoWorker.ListedSchedule) {
    // openingHours gets the whole schedule beside the day, so a day isn't formatted on its own.
    const days = daysOf(schedule).map(([title, day]) => ({
      title,
      hours: openingHours(schedule, day),
    }));
    return new FishingWaterScheduleCell.Model(days);
  }
}

/**
 * The order here is the order on the screen.
 */
function daysOf(schedule: Schedule): [title: string, day: Schedule.Day][] {
  const texts = ApplicationLocalization.instance;
  return [
    [texts.mondayTitle, schedule.monday],
    [texts.tuesdayTitle, schedule.tuesday],
    [texts.wednesdayTitle, schedule.wednesday],
    [texts.thursdayTitle, schedule.thursday],
    [texts.fridayTitle, schedule.friday],
    [texts.saturdayTitle, schedule.saturday],
    [texts.sundayTitle, schedule.sunday],
  ];
}
