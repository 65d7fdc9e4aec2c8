import type { FishingWater } from '@/data/models/FishingWater';
import type { FishingWaterTaskModels } from '@/data/services/fishingWaters/FishingWaterTaskModels';
import { toFishingWater } from './readRows';
import { SQLiteOperation } from './SQLiteOperation';

export class FetchFishingWaterGeometryOperation extends SQLiteOperation<
  FishingWaterTaskModels.FetchFishingWaterGeometry.Request,
  { fishingWater: FishingWater }
> {
  protected override query() {
    return { statement: 'SELECT * FROM fishing_waters WHERE uuid = ?', values: [this.model.id] };
  }

  protected override parse([row]: SQLiteOperation.Rows) {
    return { fishingWater: toFishingWater(row) };
  }
}
