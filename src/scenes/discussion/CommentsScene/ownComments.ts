import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Comment } from '@/data/models/Comment';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { OwnItems } from '@/scenes/shared/menus/OwnItems';

export const ownComments: OwnItems.Kind<Comment> = {
  deletionQuestion() {
    const { commentDeleteConfirmationTitle: title, commentDeleteConfirmationMessage: message } =
      ApplicationLocalization.instance;
    return { title, message };
  },

  delete: ({ uuid: commentId = '' }) =>
    TaskConfigurator.instance.commentTask().deleteComment({ commentId }),
};
