import { localizedTexts } from '@/localization/localizedTexts';

export class AddReviewLocalization {
  static readonly instance = localizedTexts({
    title: 'Add.review.scene.title',
    descriptionTitle: 'Add.review.scene.description.title',
    descriptionPlaceholder: 'Add.review.scene.description.placeholder',
  });
}
