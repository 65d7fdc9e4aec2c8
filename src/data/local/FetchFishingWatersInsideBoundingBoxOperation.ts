import type { FishingWaterTaskModels } from '@/data/services/fishingWaters/FishingWaterTaskModels';
import { FishingWatersOperation } from './FishingWatersOperation';
import { watersInside } from './waterConditions';

export class FetchFishingWatersInsideBoundingBoxOperation extends FishingWatersOperation<FishingWaterTaskModels.FetchFishingWatersInsideBoundingBox.Request> {
  protected override query() {
    return watersInside(this.model.boundingBox);
  }
}
