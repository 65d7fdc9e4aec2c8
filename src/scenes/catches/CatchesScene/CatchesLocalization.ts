import { listTexts } from '@/scenes/shared/list/listTexts';

export class CatchesLocalization {
  static readonly instance = listTexts('Catches.scene');
}
