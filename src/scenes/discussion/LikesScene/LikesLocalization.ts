import { localizedTexts } from '@/localization/localizedTexts';

export class LikesLocalization {
  static readonly instance = localizedTexts({
    title: 'Likes.scene.title',
    noMoreItemsText: 'Likes.scene.no.more.items.text',
  });
}
