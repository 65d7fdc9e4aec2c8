/*
 * Keeps the schedule scene's localized texts, looked up by key, in one shared instance.
 */
import { localizedTexts } from '@/localization/localizedTexts';

export class FishingWaterScheduleLocalization {
  static readonly instance = localizedTexts({
    title: 'Fishing.water.schedule.scene.title',
    seeInactivePeriodsText: 'Fishing.water.schedule.see.inactive.periods.text',
  });
}
