import type { ListCallbacks, PageRequest } from '@/data/services/shared/ListChanges';

/** The four operations that a task has for each of its live lists. */
export interface LiveSource<Item, Request = unknown> {
  fetchPage(request: Request & PageRequest, callbacks: ListCallbacks<Item>): void;
  reset(): void;
  observe(request: Request & { date: Date }, callbacks: ListCallbacks<Item>): void;
  stop(): void;
}

/** The list of one user, one fishing water, or whatever else the task wants to know. */
export function sourceOf<Item, Request>(
  request: Request,
  { fetchPage, reset, observe, stop }: LiveSource<Item, Request>,
): LiveSource<Item> {
  return {
    fetchPage: (page, callbacks) => fetchPage({ ...request, ...page }, callbacks),
    reset,
    observe: (opening, callbacks) => observe({ ...request, ...opening }, callbacks),
    stop,
  };
}
