import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Review } from '@/data/models/Review';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { OwnItems } from '@/scenes/shared/menus/OwnItems';

export const ownReviews: OwnItems.Kind<Review> = {
  deletionQuestion() {
    const texts = ApplicationLocalization.instance;
    return {
      title: texts.reviewDeleteConfirmationTitle,
      message: texts.reviewDeleteConfirmationMessage,
    };
  },

  delete: ({ uuid = '' }) => TaskConfigurator.instance.reviewTask().deleteReview(uuid),
};
