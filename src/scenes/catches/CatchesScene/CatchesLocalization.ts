import { localizedTexts } from '@/localization/localizedTexts';

export class CatchesLocalization {
  static readonly instance = localizedTexts({
    title: 'Catches.scene.title',
    noMoreItemsText: 'Catches.scene.no.more.items.text',
    noItemsText: 'Catches.scene.no.items.text',
  });
}
