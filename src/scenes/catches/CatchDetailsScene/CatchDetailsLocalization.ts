import { feedDetailsTexts } from '@/scenes/shared/details/feedDetailsTexts';

export class CatchDetailsLocalization {
  static readonly instance = feedDetailsTexts('Catch.details.scene');
}
