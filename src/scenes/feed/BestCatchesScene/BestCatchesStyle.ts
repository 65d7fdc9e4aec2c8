import { CardListStyle } from '@/scenes/shared/cards/CardListStyle';

export class BestCatchesStyle extends CardListStyle {
  static readonly instance = new BestCatchesStyle();
}
