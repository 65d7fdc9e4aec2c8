import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Schedule } from '@/data/models/Schedule';
import type { Species } from '@/data/models/Species';
import type { Page } from '@/data/services/shared/OneShotList';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { type ListSource, pagesOf } from '@/scenes/shared/list/ListSource';

type FetchPage<Item> = (request: { fishingWaterId: string; limit: number }) => Promise<Page<Item>>;

/** Finds out what there is to know about one fishing water. */
export class WaterInfoWorker {
  private readonly task = TaskConfigurator.instance.fishingWaterTask();

  constructor(private readonly fishingWaterId: string) {}

  services() {
    return this.pages(this.task.fetchServices, this.task.resetFetchServices);
  }

  contacts() {
    return this.pages(this.task.fetchContacts, this.task.resetFetchContacts);
  }

  regulations() {
    return this.pages(this.task.fetchRegulations, this.task.resetFetchRegulations);
  }

  inactivePeriods() {
    return this.pages(this.task.fetchInactivePeriods, this.task.resetFetchInactivePeriods);
  }

  species(): ListSource<WaterInfoWorker.ListedSpecies> {
    return this.ofDocument(({ species }) =>
      species.map((one, index) => ({ uuid: String(index), species: one })),
    );
  }

  schedule(): ListSource<WaterInfoWorker.ListedSchedule> {
    return this.ofDocument(({ schedule }) => (schedule ? [{ uuid: 'schedule', schedule }] : []));
  }

  private pages<Item>(fetchPage: FetchPage<Item>, reset: () => void): ListSource<Item> {
    const { fishingWaterId } = this;
    return pagesOf((page) => fetchPage({ ...page, fishingWaterId }), reset);
  }

  /** The water's own document is a list's only page. */
  private ofDocument<Item>(itemsOf: (water: FishingWater) => Item[]): ListSource<Item> {
    return pagesOf(async () => {
      const water = await this.task.fetchFishingWater(this.fishingWaterId);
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
