import { findCounties, findCountiesByIds } from '@/data/local/countyQueries';
import { firstOf } from '@/data/local/findRows';
import { CountyService } from './CountyService';
import type { CountyTaskModels } from './CountyTaskModels';

/** The counties: their outlines stand in the app's map data, their counts in the cloud. */
export class CountyTask extends CountyService {
  async fetchCountyGeometry({
    id,
  }: CountyTaskModels.FetchCountyGeometry.Request): Promise<CountyTaskModels.FetchCountyGeometry.Response> {
    return { county: firstOf(await findCountiesByIds([id])) };
  }

  async fetchCountiesGeometries(): Promise<CountyTaskModels.Response> {
    return { counties: await findCounties() };
  }

  async fetchCountiesByIds({
    ids,
  }: CountyTaskModels.FetchCountiesByIds.Request): Promise<CountyTaskModels.Response> {
    return { counties: await findCountiesByIds(ids) };
  }
}
