/*
 * Keeps the texts of the services list in one shared instance.
 */
import { listTexts } from '@/scenes/shared/list/listTexts';

export class FishingWaterServicesLocalization {
  static readonly instance = listTexts('Fishing.water.services.scene');
}
