import type { County } from '@/data/models/County';
import { findRows } from './findRows';
import { toCounty } from './readRows';

// Counties with their outlines, as the shipped map data holds them: in alphabetical order.

export function findCounties(): Promise<County[]> {
  return selectCounties('');
}

export function findCountiesByIds(ids: string[]): Promise<County[]> {
  return selectCounties(`WHERE uuid IN (${ids.map(() => '?').join(', ')})`, ids);
}

async function selectCounties(which: string, values: string[] = []): Promise<County[]> {
  const rows = await findRows(`SELECT * FROM counties ${which} ORDER BY rowid`, values);
  return rows.map(toCounty);
}
