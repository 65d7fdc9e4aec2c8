import type { Feed } from '@/data/models/Feed';
import type { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { ListTexts } from '@/scenes/shared/list/listTexts';
import { CardListPresenter } from './CardListPresenter';

/** For a screen that has nothing but its list to show. */
export class CardListScenePresenter extends CardListPresenter {
  protected override readonly noMoreItemsText: string;

  constructor(model: ListPresenter.Model<Feed>, { noMoreItemsText }: ListTexts) {
    super(model);
    this.noMoreItemsText = noMoreItemsText;
  }
}
