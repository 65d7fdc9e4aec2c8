import { Collection } from '@/core/schema/Collection';
import { CollectionField } from '@/core/schema/CollectionField';
import { Order } from '@/core/schema/Order';
import type { Species } from '@/data/models/Species';
import { SpeciesParser } from '@/data/models/SpeciesParser';
import { readQuery } from '@/platform/cloud/documents';
import { CloudService } from '../shared/CloudService';

const { parseSpecies } = new SpeciesParser();

/** The fish that catches and waters name. */
export class SpeciesService extends CloudService {
  protected readonly name = 'SpeciesService';

  fetchSpecies(): Promise<{ species: Species[] }> {
    return this.ask('fetchSpecies', { species: [] }, async () => {
      const order = [new Order(CollectionField.name, 'asc')];
      const documents = await readQuery({ collection: Collection.species, order });
      return { species: parseSpecies(documents.map(({ data }) => data)) };
    });
  }
}
