import { fill } from '@/core/helpers/fill';
import type { FishingWater } from '@/data/models/FishingWater';
import { SearchPresenter } from '@/scenes/shared/search/SearchPresenter';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import type { WaterNameCell } from '@/ui/shared/rows/WaterNameCell';
import { SearchFishingWatersLocalization } from './SearchFishingWatersLocalization';

export class SearchFishingWatersPresenter extends SearchPresenter<
  FishingWater,
  WaterNameCell.Model
> {
  protected override readonly noMoreItemsText =
    SearchFishingWatersLocalization.instance.noMoreItemsText;
  private readonly waterPresenter = new FishingWaterPresenter();

  protected override newCell(water: FishingWater) {
    const { searchedText } = this;
    return fill(this.waterPresenter.nameModel(water), { searchedText });
  }
}
