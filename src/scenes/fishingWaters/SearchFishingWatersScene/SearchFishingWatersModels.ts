import type { FishingWater } from '@/data/models/FishingWater';
import { SearchModel } from '@/scenes/shared/search/SearchModel';
import { SearchFishingWatersLocalization } from './SearchFishingWatersLocalization';

export namespace SearchFishingWatersModels {
  export class Model extends SearchModel<FishingWater> {
    constructor() {
      super(SearchFishingWatersLocalization.instance.inputPlaceholder);
    }
  }
}
