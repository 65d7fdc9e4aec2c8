import type { Lifetime } from '@/core/Lifetime';
import type { OperationError } from '@/core/OperationError';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import type { Location } from '@/data/models/Location';
import type { User } from '@/data/models/User';
import { HeldList } from '@/scenes/shared/list/HeldList';
import type { ListSource } from '@/scenes/shared/list/ListSource';

/** Everything that a list has, page after page, for the pins of a map. */
export class PinnedList<Item extends PinnedList.Item> implements HeldList.Owner<Item> {
  private readonly list: HeldList<Item>;

  constructor(
    source: ListSource<Item>,
    page: { limit: number; date: Date },
    private readonly onChange: () => void,
    lifetime: Lifetime,
  ) {
    this.list = new HeldList(source, this, page, lifetime);
  }

  fetch() {
    this.list.fetchPage();
  }

  get isFetching(): boolean {
    return this.list.isFetching;
  }

  get error(): OperationError | undefined {
    return this.list.error;
  }

  /** Those with a place that the user may see. */
  get items(): Item[] {
    return this.list.items.filter((item) => item.location && canSeeLocation(item));
  }

  find(id: string | undefined): Item | undefined {
    return this.items.find(({ uuid }) => uuid === id);
  }

  listDidChange({ isFetching, isAtEnd, error }: HeldList<Item>) {
    if (!isFetching && !isAtEnd && !error) return this.fetch();
    this.onChange();
  }

  listDidUpdateItems() {
    this.onChange();
  }
}

export namespace PinnedList {
  export interface Item extends HeldList.Item {
    location?: Location;
    isLocationVisible: boolean;
    user?: User;
  }
}
