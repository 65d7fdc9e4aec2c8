import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { OwnItems } from './OwnItems';

/** One's own catches and posts. */
export const ownFeeds: OwnItems.Kind<Feed> = {
  deletionQuestion({ type }) {
    const texts = ApplicationLocalization.instance;
    return type === Feed.Type.catch
      ? { title: texts.catchDeleteConfirmationTitle, message: texts.catchDeleteConfirmationMessage }
      : { title: texts.postDeleteConfirmationTitle, message: texts.postDeleteConfirmationMessage };
  },

  openForm(router, { uuid = '', type }) {
    if (type === Feed.Type.catch) router.navigateToEditCatch(uuid);
    else router.navigateToEditPost({ postId: uuid, type });
  },

  delete({ uuid: id = '', type }) {
    const tasks = TaskConfigurator.instance;
    return type === Feed.Type.catch
      ? tasks.catchTask().deleteCatch(id)
      : tasks.postTask().deletePost({ id, type });
  },
};
