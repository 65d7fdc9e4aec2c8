import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';

/**
 * The map data knows the outlines of waters, the backend all else. What is gone from there counts
 * as no water.
 */
export async function describeWater({
  uuid = '',
  geoJSON,
}: FishingWater): Promise<FishingWater | undefined> {
  try {
    const water = await TaskConfigurator.instance.fishingWaterTask().fetchFishingWater(uuid);
    return Object.assign(water, { geoJSON });
  } catch (error) {
    if (error === OperationError.objectNotFound) return undefined;
    throw error;
  }
}
