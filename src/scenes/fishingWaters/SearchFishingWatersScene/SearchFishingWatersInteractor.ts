import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { FishingWater } from '@/data/models/FishingWater';
import { SearchInteractor } from '@/scenes/shared/search/SearchInteractor';
import { foundWaters } from '@/scenes/shared/waters/foundWaters';

export class SearchFishingWatersInteractor extends SearchInteractor<FishingWater> {
  protected readonly limit = ApplicationLimits.PaginationLimit.searchFishingWaters;
  protected readonly found = foundWaters;
}
