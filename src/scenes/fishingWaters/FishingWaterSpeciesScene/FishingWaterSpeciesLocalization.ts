/*
 * Keeps the texts of the species list in one shared instance.
 */
import { listTexts } from '@/scenes/shared/list/listTexts';

export class FishingWaterSpeciesLocalization {
  static readonly instance = listTexts('Fishing.water.species.scene');
}
