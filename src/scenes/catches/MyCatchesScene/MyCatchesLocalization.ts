import { localizedTexts } from '@/localization/localizedTexts';

export class MyCatchesLocalization {
  static readonly instance = localizedTexts({
    title: 'My.catches.scene.title',
    noMoreItemsText: 'My.catches.scene.no.more.items.text',
    noItemsText: 'My.catches.scene.no.items.text',
  });
}
