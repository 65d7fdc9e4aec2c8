import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Review } from '@/data/models/Review';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { OwnItems } from '@/scenes/shared/menus/OwnItems';

export const ownReviews: OwnItems.Kind<Review> = {
  deletionQuestion() {
    const { reviewDeleteConfirmationTitle: title, reviewDeleteConfirmationMessage: message } =
      ApplicationLocalization.instance;
    return { title, message };
  },

  delete: ({ uuid: reviewId = '' }) =>
    TaskConfigurator.instance.reviewTask().deleteReview({ reviewId }),
};
