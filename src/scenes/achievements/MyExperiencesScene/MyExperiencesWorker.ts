import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class MyExperiencesWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  readonly experiences = sourceOf(
    { userId: User.currentUser?.uuid ?? '' },
    {
      fetchPage: this.userTask.fetchExperiences,
      reset: this.userTask.resetFetchExperiences,
      observe: this.userTask.observeExperiences,
      stop: this.userTask.stopObserveExperiences,
    },
  );
}
