import { parseCounty } from '@/data/models/CountyParser';
import type { Filter } from '@/platform/cloud/documents.types';
import { CloudService } from '../shared/CloudService';
import { Collection } from '../shared/Collection';
import { readItems } from '../shared/readItems';
import type { CountyTaskModels } from './CountyTaskModels';

/** The counties with their counts of waters. */
export class CountyService extends CloudService {
  protected readonly name = 'CountyService';

  fetchCounties({
    order,
    hasPrivateFishingWaters,
  }: CountyTaskModels.FetchCounties.Request): Promise<CountyTaskModels.Response> {
    const filters = privateWatersFilter(hasPrivateFishingWaters);
    const query = { collection: Collection.counties, filters, order: [order] };
    return this.ask('fetchCounties', { counties: [] }, async () => ({
      counties: await readItems(query, parseCounty),
    }));
  }
}

function privateWatersFilter(hasPrivateWaters: boolean | undefined): Filter[] {
  if (hasPrivateWaters === undefined) return [];
  const field = 'privateFishingWatersCount';
  return [{ field, operator: hasPrivateWaters ? '>' : '==', value: 0 }];
}
