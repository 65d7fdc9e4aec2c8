import { localizedTexts } from '@/localization/localizedTexts';

export class FishingWatersMapLocalization {
  static readonly instance = localizedTexts({
    title: 'Fishing.waters.map.scene.title',
    countiesText: 'Fishing.waters.map.scene.counties.text',
  });
}
