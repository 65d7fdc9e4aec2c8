import { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import { MyCatchesLocalization } from './MyCatchesLocalization';

export class MyCatchesPresenter extends CardListPresenter {
  protected override readonly noMoreItemsText = MyCatchesLocalization.instance.noMoreItemsText;
  protected override readonly hasEmptyState = true;
}
