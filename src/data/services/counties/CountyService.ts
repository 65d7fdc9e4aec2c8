import type { County } from '@/data/models/County';
import { parseCounty } from '@/data/models/CountyParser';
import type { Filter, Sorting } from '@/platform/cloud/documents.types';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { readItems } from '../shared/readItems';

/** The counties with their counts of waters. */
export class CountyService extends BaseService {
  protected readonly name = 'CountyService';

  fetchCounties({
    order,
    hasPrivateFishingWaters,
  }: {
    order: Sorting;
    /** Absent for all counties. */
    hasPrivateFishingWaters?: boolean;
  }): Promise<County[]> {
    const filters = privateWatersFilter(hasPrivateFishingWaters);
    const query = { collection: Collection.counties, filters, order: [order] };
    return this.ask('fetchCounties', [], () => readItems(query, parseCounty));
  }
}

function privateWatersFilter(hasPrivateWaters: boolean | undefined): Filter[] {
  if (hasPrivateWaters === undefined) return [];
  const field = 'privateFishingWatersCount';
  return [{ field, operator: hasPrivateWaters ? '>' : '==', value: 0 }];
}
