/*
 * Holds the list texts found under the key `Fishing.spots.scene`.
 */
import { listTexts } from '@/scenes/shared/list/listTexts';

export class FishingSpotsLocalization {
  static readonly instance = listTexts('Fishing.spots.scene');
}
