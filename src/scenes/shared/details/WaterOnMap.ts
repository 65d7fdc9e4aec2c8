import type { FeatureCollection } from 'geojson';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Bounds } from '@/data/models/Bounds';
import type { Region } from '@/data/models/Region';
import { outlineOf } from '@/ui/shared/maps/outlineOf';

export interface WaterOnMap {
  region?: Region;
  outline?: FeatureCollection;
  countyIds?: string[];
}

/** What the map data knows of the water, if anything: a page can do without. */
export async function fetchWaterOnMap(water: { uuid?: string } | undefined): Promise<WaterOnMap> {
  if (!water?.uuid) return {};
  try {
    const fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();
    const { bounds, geoJSON, countyIds } = await fishingWaterTask.fetchFishingWaterGeometry(
      water.uuid,
    );
    return {
      region: bounds && Bounds.region(bounds),
      outline: outlineOf(geoJSON),
      countyIds: countyIds?.split(','),
    };
  } catch {
    return {};
  }
}
