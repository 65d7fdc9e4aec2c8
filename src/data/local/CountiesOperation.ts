import type { County } from '@/data/models/County';
import type { SqlRow } from '@/platform/geodataDatabase.types';
import { toCounty } from './readRows';
import { SQLiteOperation } from './SQLiteOperation';

/** Asks for several counties. The file holds them in alphabetical order. */
export abstract class CountiesOperation<Request> extends SQLiteOperation<
  Request,
  { counties: County[] }
> {
  protected override parse(rows: SqlRow[]) {
    return { counties: rows.map(toCounty) };
  }
}
