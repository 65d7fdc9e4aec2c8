/*
 * Holds the list texts found under the key `Fishing.water.contacts.scene`.
 */
import { listTexts } from '@/scenes/shared/list/listTexts';

export class FishingWaterContactsLocalization {
  static readonly instance = listTexts('Fishing.water.contacts.scene');
}
