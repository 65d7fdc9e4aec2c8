import { localizedTexts } from '@/localization/localizedTexts';

export class SearchFishingWatersLocalization {
  static readonly instance = localizedTexts({
    title: 'Search.fishing.waters.scene.title',
    placeholder: 'Search.fishing.waters.scene.input.placeholder',
    noMoreItemsText: 'Search.fishing.waters.scene.no.more.items.text',
    noResultsText: 'Search.fishing.waters.scene.no.results.text',
  });
}
