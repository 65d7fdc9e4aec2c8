import type { FishingWaterTaskModels } from '@/data/services/fishingWaters/FishingWaterTaskModels';
import { watersInside } from './waterConditions';
import { FishingWatersOperation } from './FishingWatersOperation';

export class FetchFishingWatersInsideBoundingBoxOperation extends FishingWatersOperation<FishingWaterTaskModels.FetchFishingWatersInsideBoundingBox.Request> {
  protected override query() {
    return watersInside(this.model.boundingBox);
  }
}
