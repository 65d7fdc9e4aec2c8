import { isTextIncludedInSource } from '@/core/helpers/searchText';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { County } from '@/data/models/County';
import { FilterInteractor } from '@/scenes/shared/choice/FilterInteractor';

export class ChooseCountiesInteractor extends FilterInteractor<County> {
  private readonly countyTask = TaskConfigurator.instance.countyTask();

  protected override fetchItems() {
    return this.countyTask.fetchCountiesGeometries();
  }

  protected override matches({ name }: County, text: string) {
    return isTextIncludedInSource(text, name);
  }

  /** An answer without a county means all of them. */
  shouldChooseAllCounties() {
    this.answer([]);
  }
}
