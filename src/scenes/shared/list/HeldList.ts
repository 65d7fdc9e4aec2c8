import { copyFields } from '@/core/helpers/copyFields';
import type { Lifetime } from '@/core/Lifetime';
import type { OperationError } from '@/core/OperationError';
import type { ListChanges, PageRequest } from '@/data/services/shared/ListChanges';
import type { Stop } from '@/platform/stop.types';
import { SecondTry } from '../SecondTry';
import type { ListSource } from './ListSource';

/**
 * What a screen holds of a list, and how far it has read. Items of a live list stand newest first,
 * those of a list that is read once in the backend's order.
 */
export class HeldList<Item extends HeldList.Item> {
  /** Each is here once, and stays the same object when it changes. */
  items: readonly Item[] = [];
  pageCount = 0;
  isFetching = false;
  isAtEnd = false;
  error: OperationError | undefined;
  /** Somebody waits at an end that may not be the last one. */
  private isMoreWanted = false;
  private readonly secondTry: SecondTry;
  private stopNews: Stop | undefined;
  /** Answers to what was asked before a new beginning change nothing. */
  private beginning = 0;
  private answers: Promise<unknown> = Promise.resolve();
  private readonly removedIds = new Set<string | undefined>();

  constructor(
    private source: ListSource<Item>,
    private readonly owner: HeldList.Owner<Item>,
    private readonly page: PageRequest,
    private readonly lifetime: Lifetime,
  ) {
    this.secondTry = new SecondTry(lifetime);
    lifetime.add(() => this.forget());
  }

  /**
   * What is created from the opening date on comes by itself, everything older in pages. Ask for a
   * page first: the backend is asked one thing at a time, and what is new can wait.
   */
  open() {
    if (this.lifetime.hasEnded) return;
    const { beginning } = this;
    let isFirstAnswer = true;
    this.stopNews = this.source.observe?.(this.page, {
      success: (changes) => {
        if (isFirstAnswer) this.applyPresent(beginning, changes);
        else this.inOrder(beginning, () => this.applyNews(changes));
        isFirstAnswer = false;
      },
      // Nothing new yet, or no connection: either way the listener goes on.
      failure: () => (isFirstAnswer = false),
    });
  }

  /** Begins anew, with another search, filter or order for instance: also from another source. */
  restart(source = this.source) {
    this.forget();
    this.source = source;
    this.items = [];
    this.pageCount = 0;
    this.isFetching = false;
    this.isAtEnd = false;
    this.error = undefined;
    this.fetchPage();
    this.open();
  }

  private forget() {
    this.secondTry.forget();
    this.beginning += 1;
    this.answers = Promise.resolve();
    this.stopNews?.();
    this.source.reset();
  }

  /** Asks for the next page, unless it is on its way or there is none. */
  fetchPage() {
    this.isMoreWanted = this.isAtEnd;
    if (this.isFetching || this.isAtEnd || this.lifetime.hasEnded) return;
    this.secondTry.forget();
    this.isFetching = true;
    this.error = undefined;
    this.owner.listDidChange(this);
    const { beginning } = this;
    this.source.fetchPage(this.page, {
      success: (changes) =>
        this.inOrder(
          beginning,
          () => this.applyPage(changes),
          this.owner.prepareItems?.(changes.added),
        ),
      failure: (error) => this.inOrder(beginning, () => this.fail(error)),
    });
  }

  /** What the user has just made shows at once. Its copy from the backend is the same item. */
  add(item: Item) {
    this.apply({ added: [item], updated: [], deleted: [] });
  }

  /** What the user has just deleted goes at once, and no late copy brings it back. */
  remove({ uuid }: Item) {
    this.removedIds.add(uuid);
    this.items = this.items.filter((item) => item.uuid !== uuid);
    this.owner.listDidChange(this);
    if (this.isBlank()) this.fetchPage();
  }

  visibleItems(): Item[] {
    return this.items.filter((item) => !this.owner.isHidden?.(item));
  }

  /** What doesn't show can't be scrolled to its end: so it has to ask for more by itself. */
  isBlank(): boolean {
    return this.items.every((item) => this.owner.isHidden?.(item));
  }

  /** Answers count in the order in which they came, also when one of them has to wait. */
  private inOrder(beginning: number, apply: () => void, preparation?: Promise<unknown>) {
    if (beginning !== this.beginning) return;
    this.answers = Promise.allSettled([this.answers, preparation]).then(() => {
      if (beginning === this.beginning) apply();
    });
  }

  /** What was there at the opening is no news, though somebody's wrong clock may say so. */
  private applyPresent(beginning: number, changes: ListChanges<Item>) {
    const preparation = this.owner.prepareItems?.(changes.added);
    this.inOrder(beginning, () => this.apply(changes), preparation);
  }

  private applyNews(changes: ListChanges<Item>) {
    const added = this.apply(changes);
    if (added.length > 0) this.owner.listDidReceiveNews?.(this, added);
  }

  private applyPage(changes: ListChanges<Item>) {
    const added = this.apply(changes);
    const showsNothing = changes.page && added.every((item) => this.owner.isHidden?.(item));
    const goesOn = changes.goesOn && this.isMoreWanted;
    if (showsNothing || goesOn || this.isBlank()) this.fetchPage();
  }

  private fail(error: OperationError) {
    this.isFetching = false;
    this.error = error;
    this.secondTry.wait(() => this.fetchPage());
    this.owner.listDidChange(this);
  }

  /** Answers with the items that were not there before. */
  private apply({ added, updated, deleted, page, goesOn }: ListChanges<Item>): Item[] {
    // Only a page's first answer is a page; what it tells later are mere changes.
    if (page) {
      this.isFetching = false;
      this.isAtEnd = page.isLast;
      this.pageCount += 1;
    }
    if (goesOn) this.isAtEnd = false;
    const held = new Map(this.items.map((item) => [item.uuid, item]));
    const newItems = added.filter(
      ({ uuid }) => uuid && !held.has(uuid) && !this.removedIds.has(uuid),
    );
    const changedItems = [...added, ...updated].flatMap((source) => {
      const item = held.get(source.uuid);
      if (!item) return [];
      if (this.owner.updateItem) this.owner.updateItem(item, source);
      else copyFields(item, source);
      return item;
    });
    // One that was given another date has moved; the listener of its new place may tell first.
    const timesOfDeleted = new Map(deleted.map((item) => [item.uuid, timeOf(item)]));
    const keptItems = this.items.filter((item) => timesOfDeleted.get(item.uuid) !== timeOf(item));
    const items = this.inListOrder([...keptItems, ...newItems]);
    const isSame = hasSameElements(items, this.items);
    if (!isSame) this.items = items;
    if (!isSame || page || goesOn) this.owner.listDidChange(this);
    if (changedItems.length > 0) this.owner.listDidUpdateItems(this, changedItems);
    return newItems;
  }

  private inListOrder(items: Item[]): Item[] {
    return this.source.observe ? items.sort(newestFirst) : items;
  }
}

function hasSameElements<Item>(one: readonly Item[], other: readonly Item[]): boolean {
  return one.length === other.length && one.every((item, index) => item === other[index]);
}

function newestFirst(one: HeldList.Item, other: HeldList.Item): number {
  return timeOf(other) - timeOf(one);
}

function timeOf({ createdAt }: HeldList.Item): number {
  return createdAt?.getTime() ?? 0;
}

export namespace HeldList {
  export interface Item {
    uuid?: string;
    createdAt?: Date;
  }

  export interface Owner<Item extends HeldList.Item> {
    /** Brings a held item up to date with a newer copy, where it isn't enough to copy all. */
    updateItem?(item: Item, source: Item): void;
    /** Whether the user doesn't want to see it. */
    isHidden?(item: Item): boolean;
    /** Finds out what else shows with the items of a page, before they are there. */
    prepareItems?(items: Item[]): Promise<unknown>;
    /** Items came or went, or its state is another. */
    listDidChange(list: HeldList<Item>): void;
    listDidUpdateItems(list: HeldList<Item>, items: Item[]): void;
    /** Items were created while the list was open. */
    listDidReceiveNews?(list: HeldList<Item>, items: Item[]): void;
  }
}
