import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { FishingWaterTask } from '@/data/services/fishingWaters/FishingWaterTask';
import { type ListSource, pagesOf } from '../list/ListSource';

interface Filter {
  countyId?: string;
  isPrivate?: boolean;
}

/** Waters by their distance: the map data tells which, the backend what it knows of them. */
export function closestWaters(
  task: FishingWaterTask,
  /** It may still be looked for. Without one no water is close. */
  position: Location | undefined | Promise<Location | undefined>,
  filter: Filter = {},
): ListSource<FishingWater> {
  let progress = { offset: 0 };
  return pagesOf(
    async ({ limit }) => {
      // An answer that comes after a reset changes what nobody uses any more.
      const current = progress;
      const location = await position;
      if (!location) return { items: [], isLast: true };
      const { offset } = current;
      const closest = await task.fetchClosestFishingWaters({ ...filter, location, limit, offset });
      const ids = closest.flatMap(({ uuid }) => uuid ?? []);
      const items = await task.fetchFishingWatersByIds(ids);
      current.offset += closest.length;
      return { items, isLast: closest.length < limit };
    },
    () => {
      progress = { offset: 0 };
    },
  );
}
