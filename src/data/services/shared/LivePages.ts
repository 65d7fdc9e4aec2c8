import { OperationError } from '@/core/OperationError';
import { changesBetween } from '@/platform/cloud/changesBetween';
import { observeQuery } from '@/platform/cloud/documents';
import type { Filter, FoundDocument } from '@/platform/cloud/documents.types';
import { isSameVersion } from '@/platform/cloud/foundDocuments';
import type { Stop } from '@/platform/stop.types';
import type { BaseService } from './BaseService';
import { createdBefore, isOlder, newestFirst } from './creationTime';
import { type ListCallbacks, type PageRequest, type ParseItem, toListChanges } from './ListChanges';

interface LivePageRequest extends PageRequest {
  /** Absent for a kind of item that has no such list. */
  collection: string | undefined;
  filters?: Filter[];
}

/** A stretch of the list: from behind `start` to where the next page starts, or to the list's end. */
interface Page<Item> {
  request: LivePageRequest & { collection: string };
  callbacks: ListCallbacks<Item>;
  start: FoundDocument | null;
  /** As they were told last; null until the first answer. */
  documents: FoundDocument[] | null;
  stop: Stop;
}

/** A listener that became too small makes way for one with so many times its room. */
const GROWTH = 5;

/**
 * The pages of a list, newest items first. Each keeps a listener that tells whatever appears,
 * changes or goes within its stretch, however old it is, until the list is reset. What is created
 * after the list was opened comes from an `UpdatesListener`.
 */
export class LivePages<Item> {
  private pages: Page<Item>[] = [];
  /** Whether nothing stands behind the last page. */
  private isAtEnd = false;

  constructor(
    private readonly service: BaseService,
    /** Under which failures are logged. */
    private readonly operation: string,
    private readonly parse: ParseItem<Item>,
  ) {}

  fetchPage(request: LivePageRequest, callbacks: ListCallbacks<Item>): void {
    const { collection, limit } = request;
    if (this.service.isInvalidEnvironment()) {
      callbacks.success({ added: [], updated: [], deleted: [], page: { isLast: true } });
      return;
    }
    if (!collection) {
      callbacks.failure(OperationError.objectNoCollection);
      return;
    }
    const previous = this.pages.at(-1);
    const start = previous?.documents?.at(-1) ?? previous?.start ?? null;
    // The new page covers the stretch of one that was emptied, too.
    if (previous?.documents?.length === 0) this.closeFrom(this.pages.length - 1);
    const page: Page<Item> = {
      request: { ...request, collection },
      callbacks,
      start,
      documents: null,
      stop() {},
    };
    this.pages.push(page);
    this.listen(page, limit);
  }

  /** The next page is the first one again; nothing more is heard of the earlier ones. */
  reset(): void {
    this.closeFrom(0);
  }

  private closeFrom(index: number): Page<Item>[] {
    const closed = this.pages.splice(index);
    for (const { stop } of closed) stop();
    return closed;
  }

  /**
   * With a limit alone each document is read once, but for each one that comes a full listener
   * drops its last. Only then a larger one takes over, which reads the page again, up to its `end`.
   */
  private listen(page: Page<Item>, limit: number, end: FoundDocument | null = null): void {
    const { collection, date, filters = [] } = page.request;
    let isFirstAnswer = true;
    page.stop();
    page.stop = observeQuery(
      {
        collection,
        filters: [createdBefore(date), ...filters],
        order: newestFirst,
        startAfter: page.start,
        endAt: end,
        limit,
      },
      ({ documents }) => {
        const isFull = documents.length === limit;
        const missing = isFull ? this.endBehind(page, documents) : null;
        if (missing && !isFirstAnswer) {
          const isOpen = this.isAtEnd && page === this.pages.at(-1);
          this.listen(page, limit * GROWTH, isOpen ? null : missing);
          return;
        }
        isFirstAnswer = false;
        if (missing) this.cutBehind(page, documents);
        this.tell(page, documents, isFull || end !== null);
      },
      (error) => {
        const failure = this.service.reportFailure(error, this.operation);
        // Who has had the page hears nothing of a break: the listener goes on after it.
        if (page.documents && failure === OperationError.noInternetConnection) return;
        page.stop();
        this.pages = this.pages.filter((other) => other !== page);
        page.callbacks.failure(failure);
      },
    );
  }

  private pageAfter(page: Page<Item>): Page<Item> | undefined {
    return this.pages[this.pages.indexOf(page) + 1];
  }

  /** The page's end, if it lies further back than the documents reach. */
  private endBehind(page: Page<Item>, documents: FoundDocument[]): FoundDocument | null {
    const next = this.pageAfter(page);
    const end = next ? next.start : page.documents?.at(-1);
    const last = documents.at(-1);
    return end && last && isOlder(end, last) ? end : null;
  }

  /** So many came at once that what stood behind them is left to the pages to come. */
  private cutBehind(page: Page<Item>, documents: FoundDocument[]): void {
    const later = this.closeFrom(this.pages.indexOf(page) + 1);
    page.documents = [page, ...later].flatMap((one) => one.documents ?? []);
    const awaited = later.find((one) => !one.documents);
    if (!awaited) return;
    awaited.start = documents.at(-1) ?? null;
    this.pages.push(awaited);
    this.listen(awaited, awaited.request.limit);
  }

  private tell(page: Page<Item>, found: FoundDocument[], hasMore: boolean): void {
    const next = this.pageAfter(page);
    const end = next?.start;
    const documents = end ? found.filter((document) => !isOlder(document, end)) : found;
    const changes = changesBetween(page.documents ?? [], documents, isSameVersion);
    const answer = toListChanges(changes, this.parse);
    const isFirst = page.documents === null;
    const goesOn = !isFirst && !next && this.isAtEnd && hasMore;
    page.documents = documents;
    if (!next) this.isAtEnd = !hasMore;
    if (isFirst) page.callbacks.success({ ...answer, page: { isLast: !hasMore } });
    else if (goesOn) page.callbacks.success({ ...answer, goesOn });
    else if (changes.length > 0) page.callbacks.success(answer);
  }
}
