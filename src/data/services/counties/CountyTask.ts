import { askMapData } from '@/data/local/askMapData';
import { toCounty } from '@/data/local/readRows';
import type { County } from '@/data/models/County';
import { CountyService } from './CountyService';

/**
 * The counties: their outlines stand in the app's map data, in alphabetical order, their counts in
 * the cloud.
 */
export class CountyTask extends CountyService {
  async fetchCountyGeometry(id: string): Promise<County> {
    const [county] = await askMapData(toCounty, 'SELECT * FROM counties WHERE uuid = ?', [id]);
    return county;
  }

  fetchCountiesGeometries(): Promise<County[]> {
    return askMapData(toCounty, 'SELECT * FROM counties ORDER BY rowid');
  }

  fetchCountiesByIds(ids: string[]): Promise<County[]> {
    const places = ids.map(() => '?').join(', ');
    const statement = `SELECT * FROM counties WHERE uuid IN (${places}) ORDER BY rowid`;
    return askMapData(toCounty, statement, ids);
  }
}
