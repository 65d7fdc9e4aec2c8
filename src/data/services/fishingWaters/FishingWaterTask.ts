import { OperationError } from '@/core/OperationError';
import {
  findClosestWater,
  findWater,
  findWaters,
  findWatersByDistance,
  findWatersInside,
} from '@/data/local/fishingWaterQueries';
import { FishingWaterService } from './FishingWaterService';
import type { FishingWaterTaskModels } from './FishingWaterTaskModels';

/** Waters: their outlines stand in the app's map data, all else in the cloud. */
export class FishingWaterTask extends FishingWaterService {
  async fetchClosestFishingWater({
    location,
    radius,
  }: FishingWaterTaskModels.FetchClosestFishingWater.Request): Promise<FishingWaterTaskModels.WaterResponse> {
    return { fishingWater: await findClosestWater(location, radius) };
  }

  /** Behind the last water the pages are empty. */
  async fetchClosestFishingWaters(
    request: FishingWaterTaskModels.FetchClosestFishingWaters.Request,
  ): Promise<FishingWaterTaskModels.WatersResponse> {
    try {
      return { fishingWaters: await findWatersByDistance(request) };
    } catch (error) {
      if (error !== OperationError.noDataAvailable || this.isInvalidEnvironment()) throw error;
      return { fishingWaters: [] };
    }
  }

  async fetchFishingWatersInsideBoundingBox({
    boundingBox,
  }: FishingWaterTaskModels.FetchFishingWatersInsideBoundingBox.Request): Promise<FishingWaterTaskModels.WatersResponse> {
    return { fishingWaters: await findWatersInside(boundingBox) };
  }

  async fetchFishingWatersGeometries({
    isPrivate,
    county,
  }: FishingWaterTaskModels.FetchFishingWatersGeometries.Request): Promise<FishingWaterTaskModels.WatersResponse> {
    return { fishingWaters: await findWaters({ isPrivate, countyId: county?.uuid }) };
  }

  async fetchFishingWaterGeometry({
    id,
  }: FishingWaterTaskModels.FetchFishingWaterGeometry.Request): Promise<FishingWaterTaskModels.WaterResponse> {
    return { fishingWater: await findWater(id) };
  }
}
