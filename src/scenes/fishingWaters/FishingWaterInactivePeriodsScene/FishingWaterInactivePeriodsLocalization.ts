/*
 * Takes the list texts of the inactive periods page by their common key prefix.
 */
import { listTexts } from '@/scenes/shared/list/listTexts';

export class FishingWaterInactivePeriodsLocalization {
  static readonly instance = listTexts('Fishing.water.inactive.periods.scene');
}
