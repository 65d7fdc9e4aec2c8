import { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import { CatchesLocalization } from './CatchesLocalization';

export class CatchesPresenter extends CardListPresenter {
  protected override readonly noMoreItemsText = CatchesLocalization.instance.noMoreItemsText;
  protected override readonly hasEmptyState = true;
}
