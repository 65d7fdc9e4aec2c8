import type { FishingWaterTaskModels } from '@/data/services/fishingWaters/FishingWaterTaskModels';
import { conditionOf } from './waterConditions';
import { FishingWatersOperation } from './FishingWatersOperation';

export class FetchFishingWatersGeometriesOperation extends FishingWatersOperation<FishingWaterTaskModels.FetchFishingWatersGeometries.Request> {
  protected override query() {
    const { isPrivate, county } = this.model;
    const { condition, values } = conditionOf({ isPrivate, countyId: county?.uuid });
    return { statement: `SELECT * FROM fishing_waters WHERE ${condition}`, values };
  }
}
