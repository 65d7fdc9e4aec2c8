import type { FishingWater } from '@/data/models/FishingWater';
import type { FishingWaterTaskModels } from '@/data/services/fishingWaters/FishingWaterTaskModels';
import { sortByClosest } from './closestDistance';
import { toFishingWater } from './readRows';
import { SQLiteOperation } from './SQLiteOperation';
import { watersInside } from './waterConditions';

/** The water with the closest shore, of all whose rectangle comes within the radius. */
export class FetchClosestFishingWaterOperation extends SQLiteOperation<
  FishingWaterTaskModels.FetchClosestFishingWater.Request,
  { fishingWater: FishingWater }
> {
  protected override query() {
    const { location, radius } = this.model;
    return watersInside(location.toBoundingBox(radius));
  }

  protected override parse([first, ...others]: SQLiteOperation.Rows) {
    const waters: [FishingWater, ...FishingWater[]] = [
      toFishingWater(first),
      ...others.map(toFishingWater),
    ];
    const [fishingWater] = sortByClosest(waters, this.model.location);
    return { fishingWater };
  }
}
