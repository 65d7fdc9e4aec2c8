import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Experience } from '@/data/models/Experience';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { MyExperiencesPresenter } from './MyExperiencesPresenter';
import { MyExperiencesWorker } from './MyExperiencesWorker';

export class MyExperiencesInteractor extends ListInteractor<Experience, MyExperiencesPresenter> {
  private readonly worker = new MyExperiencesWorker();

  protected override newLists() {
    const { experiences } = this.worker;
    return [this.hold(experiences, ApplicationLimits.PaginationLimit.experiences)] as const;
  }
}
