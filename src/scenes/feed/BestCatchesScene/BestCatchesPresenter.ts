import { fill } from '@/core/helpers/fill';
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
    if (!(card instanceof CatchCell.Model) || !feed.createdAt) return card;
    const isWeekly = this.model.tabView.selectedAction === BestCatchesModels.TabActionType.weekly;
    const formatDate = isWeekly ? formatWeeklyDate : formatMonthlyDate;
    return fill(card, { dateBannerText: formatDate(feed.createdAt) });
  }
}
