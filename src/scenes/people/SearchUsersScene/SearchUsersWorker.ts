import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { pagesIn } from '@/scenes/shared/list/ListSource';

export class SearchUsersWorker {
  /** People with one of the words in their name. */
  found(searchedText: string) {
    return pagesIn(TaskConfigurator.instance.userTask().foundUsers, { searchedText });
  }
}
