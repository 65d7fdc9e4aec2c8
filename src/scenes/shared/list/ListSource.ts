import { OperationError } from '@/core/OperationError';
import type { ListCallbacks, PageRequest } from '@/data/services/shared/ListChanges';
import type { OneShotList, Page } from '@/data/services/shared/OneShotList';
import type { Stop } from '@/platform/stop.types';

/** Where a list's items come from. */
export interface ListSource<Item, Request = unknown> {
  fetchPage(request: Request & PageRequest, callbacks: ListCallbacks<Item>): void;
  /** The next page is the first one again. */
  reset(): void;
  /** Tells what is created after the list was opened. A list that is read once can't. */
  observe?(request: Request & { date: Date }, callbacks: ListCallbacks<Item>): Stop;
}

/** The live list of one user, one fishing water, or whatever else the task wants to know. */
export function sourceOf<Item, Request>(
  { fetchPage, reset, observe }: Required<ListSource<Item, Request>>,
  request: Request,
): ListSource<Item> {
  return {
    fetchPage: (page, callbacks) => fetchPage({ ...request, ...page }, callbacks),
    reset,
    observe: (opening, callbacks) => observe({ ...request, ...opening }, callbacks),
  };
}

/** The same of a list that is read once. */
export function pagesIn<Item, Request>(
  list: OneShotList<Item, Request>,
  request: Request,
): ListSource<Item> {
  return pagesOf((page) => list.fetchPage({ ...request, ...page }), list.reset);
}

/** A list that is read once, page by page, and keeps the backend's order. */
export function pagesOf<Item>(
  fetchPage: (page: { limit: number }) => Promise<Page<Item>>,
  reset: () => void = () => {},
): ListSource<Item> {
  return {
    fetchPage({ limit }, { success, failure }) {
      fetchPage({ limit }).then(
        ({ items, isLast }) =>
          success({ added: items, updated: [], deleted: [], page: { isLast } }),
        (error: unknown) => failure(OperationError.fromError(error)),
      );
    },
    reset,
  };
}
