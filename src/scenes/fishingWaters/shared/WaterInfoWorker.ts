import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Schedule } from '@/data/models/Schedule';
import type { Species } from '@/data/models/Species';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { type ListSource, pagesIn, pagesOf } from '@/scenes/shared/list/ListSource';

/** Finds out what there is to know about one fishing water. */
export class WaterInfoWorker {
  private readonly task = TaskConfigurator.instance.fishingWaterTask();
  private readonly water: { fishingWaterId: string };

  constructor(fishingWaterId: string) {
    this.water = { fishingWaterId };
  }

  services() {
    return pagesIn(this.task.services, this.water);
  }

  contacts() {
    return pagesIn(this.task.contacts, this.water);
  }

  regulations() {
    return pagesIn(this.task.regulations, this.water);
  }

  inactivePeriods() {
    return pagesIn(this.task.inactivePeriods, this.water);
  }

  species(): ListSource<WaterInfoWorker.ListedSpecies> {
    return this.ofDocument(({ species }) =>
      species.map((one, index) => ({ uuid: String(index), species: one })),
    );
  }

  schedule(): ListSource<WaterInfoWorker.ListedSchedule> {
    return this.ofDocument(({ schedule }) => (schedule ? [{ uuid: 'schedule', schedule }] : []));
  }

  /** The water's own document is a list's only page. */
  private ofDocument<Item>(itemsOf: (water: FishingWater) => Item[]): ListSource<Item> {
    return pagesOf(async () => {
      const water = await this.task.fetchFishingWater(this.water.fishingWaterId);
      return { items: itemsOf(water), isLast: true };
    });
  }
}

export namespace WaterInfoWorker {
  export interface ListedSpecies extends HeldList.Item {
    species: Species;
  }

  export interface ListedSchedule extends HeldList.Item {
    schedule: Schedule;
  }
}
