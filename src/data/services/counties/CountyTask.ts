import { FetchCountiesByIdsOperation } from '@/data/local/FetchCountiesByIdsOperation';
import { FetchCountiesOperation } from '@/data/local/FetchCountiesOperation';
import { FetchCountyGeometryOperation } from '@/data/local/FetchCountyGeometryOperation';
import { CountyService } from './CountyService';
import type { CountyTaskModels } from './CountyTaskModels';

/** The counties: their outlines stand in the app's map data, their counts in the cloud. */
export class CountyTask extends CountyService {
  fetchCountyGeometry(request: CountyTaskModels.FetchCountyGeometry.Request) {
    return new FetchCountyGeometryOperation(request).fetch();
  }

  fetchCountiesGeometries() {
    return new FetchCountiesOperation().fetch();
  }

  fetchCountiesByIds(request: CountyTaskModels.FetchCountiesByIds.Request) {
    return new FetchCountiesByIdsOperation(request).fetch();
  }
}
