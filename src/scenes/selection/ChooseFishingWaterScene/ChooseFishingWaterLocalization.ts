import { localizedTexts } from '@/localization/localizedTexts';

export class ChooseFishingWaterLocalization {
  static readonly instance = localizedTexts({
    title: 'Choose.fishing.water.scene.title',
    placeholder: 'Choose.fishing.water.scene.placeholder',
    noMoreItemsText: 'Choose.fishing.water.scene.no.more.items.text',
    noResultsText: 'Choose.fishing.water.scene.no.results.text',
  });
}
