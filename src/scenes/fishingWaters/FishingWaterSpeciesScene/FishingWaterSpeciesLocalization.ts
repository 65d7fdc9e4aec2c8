import { localizedTexts } from '@/localization/localizedTexts';

export class FishingWaterSpeciesLocalization {
  static readonly instance = localizedTexts({
    title: 'Fishing.water.species.scene.title',
    noMoreItemsText: 'Fishing.water.species.scene.no.more.items.text',
  });
}
