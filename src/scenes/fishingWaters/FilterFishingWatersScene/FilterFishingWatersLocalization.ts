/*
 * Holds the title of the water filter and the names of its two options.
 */
import { localizedTexts } from '@/localization/localizedTexts';

export class FilterFishingWatersLocalization {
  static readonly instance = localizedTexts({
    title: 'Filter.fishing.waters.scene.title',
    allTitle: 'Filter.fishing.waters.scene.all.title',
    privateTitle: 'Filter.fishing.waters.scene.private.title',
  });
}
