import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { pagesOf } from '@/scenes/shared/list/ListSource';

export class SearchUsersWorker {
  /** People with one of the words in their name. */
  found(searchedText: string) {
    const userTask = TaskConfigurator.instance.userTask();
    return pagesOf(
      (page) => userTask.searchUsers({ ...page, searchedText }),
      userTask.resetSearchUsers,
    );
  }
}
