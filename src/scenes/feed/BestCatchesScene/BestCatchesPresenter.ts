import type { Feed } from '@/data/models/Feed';
import { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import { CatchCell } from '@/ui/shared/cards/CatchCell';
import { BestCatchesLocalization } from './BestCatchesLocalization';
import { BestCatchesModels } from './BestCatchesModels';
import { formatMonthlyDate, formatWeeklyDate } from './dateBannerText';

export class BestCatchesPresenter extends CardListPresenter<BestCatchesModels.Model> {
  protected override readonly isOwnNameEnabled = true;
  protected override readonly noMoreItemsText = BestCatchesLocalization.instance.noMoreItemsText;
  protected override readonly hasEmptyState = false;

  /** Each card says of which week or month it is the best. */
  protected override newCell(feed: Feed) {
    const card = super.newCell(feed);
    if (card instanceof CatchCell.Model && feed.createdAt) {
      const isWeekly = this.model.tabView.selectedAction === BestCatchesModels.TabActionType.weekly;
      card.dateBannerText = isWeekly
        ? formatWeeklyDate(feed.createdAt)
        : formatMonthlyDate(feed.createdAt);
    }
    return card;
  }
}
