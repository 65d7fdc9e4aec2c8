import { isTextIncludedInSources } from '@/core/helpers/searchText';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Species } from '@/data/models/Species';
import { FilterInteractor } from '@/scenes/shared/choice/FilterInteractor';

export class ChooseSpeciesInteractor extends FilterInteractor<Species> {
  private readonly speciesTask = TaskConfigurator.instance.speciesTask();

  protected override fetchItems() {
    return this.speciesTask.fetchSpecies();
  }

  protected override matches(species: Species, text: string) {
    return isTextIncludedInSources(text, [species.name, ...Species.commonNames(species)]);
  }
}
