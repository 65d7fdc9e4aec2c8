/*
 * Takes the list texts of the regulations page by their common key prefix.
 */
import { listTexts } from '@/scenes/shared/list/listTexts';

export class FishingWaterRegulationsLocalization {
  static readonly instance = listTexts('Fishing.water.regulations.scene');
}
