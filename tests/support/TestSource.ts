import type { OperationError } from '@/core/OperationError';
import type { ListCallbacks, ListChanges } from '@/data/services/shared/ListChanges';
import type { ListSource } from '@/scenes/shared/list/ListSource';

type Answer<Item> = Partial<ListChanges<Item>> & { isLast?: boolean };

/** A live list whose answers a test gives by hand. */
export class TestSource<Item> implements ListSource<Item> {
  readonly pages: ListCallbacks<Item>[] = [];
  calls = '';
  private updates: ListCallbacks<Item> | undefined;

  readonly fetchPage = (_: unknown, callbacks: ListCallbacks<Item>) => {
    this.calls += ' page';
    this.pages.push(callbacks);
  };

  readonly observe = (_: unknown, callbacks: ListCallbacks<Item>) => {
    this.calls += ' observe';
    this.updates = callbacks;
    return () => {
      this.calls += ' stop';
    };
  };

  readonly reset = () => {
    this.calls += ' reset';
  };

  /** Only a page's first answer says whether it is the last one. */
  answerPage(page: number, { isLast, ...changes }: Answer<Item>) {
    const state = isLast === undefined ? {} : { page: { isLast } };
    this.pages[page]?.success({ added: [], updated: [], deleted: [], ...changes, ...state });
  }

  failUpdates(error: OperationError) {
    this.updates?.failure(error);
  }

  answerUpdates(changes: Answer<Item>) {
    this.updates?.success({ added: [], updated: [], deleted: [], ...changes });
  }
}
