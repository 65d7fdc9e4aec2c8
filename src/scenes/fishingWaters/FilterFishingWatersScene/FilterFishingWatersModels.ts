/*
 * Gives the filter its options as pairs of value and title, all waters first and private ones
 * second.
 */
import { FishingWatersFilter } from '@/core/FishingWatersFilter';
import { OptionsModel } from '../shared/OptionsModel';
import { FilterFishingWatersLocalization } from './FilterFishingWatersLocalization';

export namespace FilterFishingWatersModels {
  export class Model extends OptionsModel<FishingWatersFilter> {
    constructor() {
      const { allTitle, privateTitle } = FilterFishingWatersLocalization.instance;
      super([
        [FishingWatersFilter.all, allTitle],
        [FishingWatersFilter.private, privateTitle],
      ]);
    }
  }
}
