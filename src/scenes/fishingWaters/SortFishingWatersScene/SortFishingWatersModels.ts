import { FishingWatersSort } from '@/core/FishingWatersSort';
import { OptionsModel } from '../shared/OptionsModel';
import { SortFishingWatersLocalization } from './SortFishingWatersLocalization';

export namespace SortFishingWatersModels {
  export class Model extends OptionsModel<FishingWatersSort> {
    constructor() {
      const { closestTitle, ratingTitle } = SortFishingWatersLocalization.instance;
      super([
        [FishingWatersSort.closest, closestTitle],
        [FishingWatersSort.rating, ratingTitle],
      ]);
    }
  }
}
