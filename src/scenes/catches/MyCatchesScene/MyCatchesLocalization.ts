import { listTexts } from '@/scenes/shared/list/listTexts';

export class MyCatchesLocalization {
  static readonly instance = listTexts('My.catches.scene');
}
