import { EventManager } from '@/core/EventManager';
import { isTextIncludedInSources } from '@/core/helpers/searchText';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Species } from '@/data/models/Species';
import { FilterInteractor } from '@/scenes/shared/choice/FilterInteractor';
import { once } from '@/scenes/shared/details/once';

/** They hardly ever change, and by the second fish there may be no signal. */
const fetchSpecies = once(() => TaskConfigurator.instance.speciesTask().fetchSpecies());

export class ChooseSpeciesInteractor extends FilterInteractor<Species> {
  protected readonly sendAnswer = EventManager.instance.sendChooseSpeciesEvent;

  protected override async fetchItems() {
    return (await fetchSpecies()).species;
  }

  protected override matches(species: Species, text: string) {
    return isTextIncludedInSources(text, [species.name, ...Species.commonNames(species)]);
  }
}
