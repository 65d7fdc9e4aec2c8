import type { FishingWaterTaskModels } from '@/data/services/fishingWaters/FishingWaterTaskModels';
import { FishingWatersOperation } from './FishingWatersOperation';
import { conditionOf } from './waterConditions';

export class FetchFishingWatersGeometriesOperation extends FishingWatersOperation<FishingWaterTaskModels.FetchFishingWatersGeometries.Request> {
  protected override query() {
    const { isPrivate, county } = this.model;
    const { condition, values } = conditionOf({ isPrivate, countyId: county?.uuid });
    return { statement: `SELECT * FROM fishing_waters WHERE ${condition}`, values };
  }
}
