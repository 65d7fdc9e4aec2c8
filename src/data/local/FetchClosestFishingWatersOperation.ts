import type { FishingWaterTaskModels } from '@/data/services/fishingWaters/FishingWaterTaskModels';
import { FishingWatersOperation } from './FishingWatersOperation';
import { conditionOf } from './waterConditions';

/** A page of waters, those with the nearest centres first. */
export class FetchClosestFishingWatersOperation extends FishingWatersOperation<FishingWaterTaskModels.FetchClosestFishingWaters.Request> {
  protected override query() {
    const { location, limit, offset, ...filter } = this.model;
    const { latitude, longitude } = location;
    const { condition, values } = conditionOf(filter);
    return {
      // The page is chosen by the centres alone; only its own waters are read with their outlines.
      statement: `SELECT fishing_waters.* FROM fishing_waters JOIN (
          SELECT uuid AS id,
            (center_latitude - ?) * (center_latitude - ?) +
            (center_longitude - ?) * (center_longitude - ?) AS distance_squared
          FROM fishing_waters WHERE ${condition}
          ORDER BY distance_squared LIMIT ? OFFSET ?
        ) ON uuid = id ORDER BY distance_squared`,
      values: [latitude, latitude, longitude, longitude, ...values, limit, offset],
    };
  }
}
