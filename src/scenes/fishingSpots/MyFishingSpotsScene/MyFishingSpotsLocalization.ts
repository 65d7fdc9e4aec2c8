/*
 * Holds the list texts found under the key `My.fishing.spots.scene`.
 */
import { listTexts } from '@/scenes/shared/list/listTexts';

export class MyFishingSpotsLocalization {
  static readonly instance = listTexts('My.fishing.spots.scene');
}
