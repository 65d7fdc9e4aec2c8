import { localizedTexts, withValues } from '@/localization/localizedTexts';

export class FishingWatersLocalization {
  static readonly instance = localizedTexts({
    title: 'Fishing.waters.scene.title',
    searchLabel: 'Search.fishing.waters.scene.title',
    mapLabel: 'Fishing.waters.map.scene.title',
    privateTabTitle: 'Fishing.waters.scene.private.fishing.waters.tab.title',
    publicTabTitle: 'Fishing.waters.scene.public.fishing.waters.tab.title',
    allFilterTitle: 'Fishing.waters.scene.all.filter.title',
    ratingSortTitle: 'Fishing.waters.scene.rating.sort.title',
    closestSortTitle: 'Fishing.waters.scene.closest.sort.title',
    seePrivateFishingWatersMapTitle: 'Fishing.waters.scene.see.private.fishing.waters.map.title',
    seePublicFishingWatersMapTitle: 'Fishing.waters.scene.see.public.fishing.waters.map.title',
    locationBannerTitle: 'Fishing.waters.scene.location.banner.title',
    locationBannerSubtitle: 'Fishing.waters.scene.location.banner.subtitle',
    noItemsText: 'Fishing.waters.scene.no.items.text',
    noMoreItemsText: 'Fishing.waters.scene.no.more.items.text',
    countyPrivateFishingWatersCount: withValues<[name: string, count: string]>(
      'Fishing.waters.scene.county.private.fishing.waters.count.title',
    ),
  });
}
