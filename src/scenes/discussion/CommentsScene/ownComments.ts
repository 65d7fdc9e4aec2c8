import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Comment } from '@/data/models/Comment';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { OwnItems } from '@/scenes/shared/menus/OwnItems';

export const ownComments: OwnItems.Kind<Comment> = {
  deletionQuestion() {
    const texts = ApplicationLocalization.instance;
    return {
      title: texts.commentDeleteConfirmationTitle,
      message: texts.commentDeleteConfirmationMessage,
    };
  },

  delete: ({ uuid = '' }) => TaskConfigurator.instance.commentTask().deleteComment(uuid),
};
