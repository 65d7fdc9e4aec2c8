import { CardListStyle } from '@/scenes/shared/cardList/CardListStyle';

export class BestCatchesStyle extends CardListStyle {
  static readonly instance = new BestCatchesStyle();
}
