import { Collection } from '@/core/schema/Collection';
import { CollectionField } from '@/core/schema/CollectionField';
import { Order } from '@/core/schema/Order';
import type { Species } from '@/data/models/Species';
import { SpeciesParser } from '@/data/models/SpeciesParser';
import { CloudService } from '../shared/CloudService';
import { readItems } from '../shared/readItems';

const { parseSpeciesModel } = new SpeciesParser();

/** The fish that catches and waters name. */
export class SpeciesService extends CloudService {
  protected readonly name = 'SpeciesService';

  fetchSpecies(): Promise<{ species: Species[] }> {
    const order = [new Order(CollectionField.name, 'asc')];
    return this.ask('fetchSpecies', { species: [] }, async () => {
      const query = { collection: Collection.species, order };
      const species = await readItems(query, parseSpeciesModel);
      return { species: species.sort(byRomanianName) };
    });
  }
}

/** The backend sorts "Ș" behind "Z". */
function byRomanianName(a: Species, b: Species): number {
  return (a.name ?? '').localeCompare(b.name ?? '', 'ro');
}
