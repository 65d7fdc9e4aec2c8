import type { FishingWater } from '@/data/models/FishingWater';
import type { SqlRow } from '@/platform/geodataDatabase.types';
import { toFishingWater } from './readRows';
import { SQLiteOperation } from './SQLiteOperation';

/** Asks for several waters. */
export abstract class FishingWatersOperation<Request> extends SQLiteOperation<
  Request,
  { fishingWaters: FishingWater[] }
> {
  protected override parse(rows: SqlRow[]) {
    return { fishingWaters: rows.map(toFishingWater) };
  }
}
