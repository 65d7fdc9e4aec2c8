import { localizedTexts } from '@/localization/localizedTexts';

export class ReviewsLocalization {
  static readonly instance = localizedTexts({
    title: 'Reviews.scene.title',
    noMoreItemsText: 'Reviews.scene.no.more.items.text',
  });
}
