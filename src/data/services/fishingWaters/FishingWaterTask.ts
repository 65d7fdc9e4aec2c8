import { OperationError } from '@/core/OperationError';
import { FetchClosestFishingWaterOperation } from '@/data/local/FetchClosestFishingWaterOperation';
import { FetchClosestFishingWatersOperation } from '@/data/local/FetchClosestFishingWatersOperation';
import { FetchFishingWaterGeometryOperation } from '@/data/local/FetchFishingWaterGeometryOperation';
import { FetchFishingWatersGeometriesOperation } from '@/data/local/FetchFishingWatersGeometriesOperation';
import { FetchFishingWatersInsideBoundingBoxOperation } from '@/data/local/FetchFishingWatersInsideBoundingBoxOperation';
import { FishingWaterService } from './FishingWaterService';
import type { FishingWaterTaskModels } from './FishingWaterTaskModels';

/** Waters: their outlines stand in the app's map data, all else in the cloud. */
export class FishingWaterTask extends FishingWaterService {
  fetchClosestFishingWater(request: FishingWaterTaskModels.FetchClosestFishingWater.Request) {
    return new FetchClosestFishingWaterOperation(request).fetch();
  }

  /** Behind the last water the pages are empty. */
  async fetchClosestFishingWaters(
    request: FishingWaterTaskModels.FetchClosestFishingWaters.Request,
  ): Promise<FishingWaterTaskModels.WatersResponse> {
    try {
      return await new FetchClosestFishingWatersOperation(request).fetch();
    } catch (error) {
      if (error !== OperationError.noDataAvailable || this.isInvalidEnvironment()) throw error;
      return { fishingWaters: [] };
    }
  }

  fetchFishingWatersInsideBoundingBox(
    request: FishingWaterTaskModels.FetchFishingWatersInsideBoundingBox.Request,
  ) {
    return new FetchFishingWatersInsideBoundingBoxOperation(request).fetch();
  }

  fetchFishingWatersGeometries(
    request: FishingWaterTaskModels.FetchFishingWatersGeometries.Request,
  ) {
    return new FetchFishingWatersGeometriesOperation(request).fetch();
  }

  fetchFishingWaterGeometry(request: FishingWaterTaskModels.FetchFishingWaterGeometry.Request) {
    return new FetchFishingWaterGeometryOperation(request).fetch();
  }
}
