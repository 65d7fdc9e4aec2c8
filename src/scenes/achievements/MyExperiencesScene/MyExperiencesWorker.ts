import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class MyExperiencesWorker {
  readonly experiences = sourceOf(TaskConfigurator.instance.userTask().experiences, {
    userId: User.currentUser?.uuid ?? '',
  });
}
