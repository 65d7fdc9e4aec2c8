import { localizedTexts } from '@/localization/localizedTexts';

export class SortFishingWatersLocalization {
  static readonly instance = localizedTexts({
    title: 'Sort.fishing.waters.scene.title',
    closestTitle: 'Sort.fishing.waters.scene.closest.title',
    ratingTitle: 'Sort.fishing.waters.scene.rating.title',
  });
}
