import { OperationError } from '@/core/OperationError';
import { observeQuery } from '@/platform/cloud/documents';
import type {
  DocumentChange,
  Filter,
  FoundDocument,
  QuerySnapshot,
  StopListening,
} from '@/platform/cloud/documents.types';
import type { CloudService } from './CloudService';
import { createdBefore, isOlder, newestFirst } from './creationTime';
import { type ListCallbacks, type PageRequest, type ParseItem, toListChanges } from './ListChanges';

export interface LivePageRequest extends PageRequest {
  /** Absent for a kind of item that has no such list. */
  collection: string | undefined;
  filters?: Filter[];
}

/**
 * The pages of a list, newest items first. Each page keeps a listener that tells its changes until
 * the list is reset. What is created after the list was opened comes from an `UpdatesListener`.
 */
export class LivePages<Item> {
  /** The next page begins behind this document. */
  private lastDocument: FoundDocument | null = null;
  private listeners: StopListening[] = [];

  constructor(
    private readonly service: CloudService,
    /** Under which failures are logged. */
    private readonly operation: string,
    private readonly parse: ParseItem<Item>,
  ) {}

  fetchPage(request: LivePageRequest, { success, failure }: ListCallbacks<Item>): void {
    const { collection, date, limit, filters = [] } = request;
    if (this.service.isInvalidEnvironment()) {
      success({ added: [], updated: [], deleted: [], page: { isLast: true } });
      return;
    }
    if (!collection) {
      failure(OperationError.objectNoCollection);
      return;
    }
    let isFirstAnswer = true;
    const stop = observeQuery(
      {
        collection,
        filters: [createdBefore(date), ...filters],
        order: newestFirst,
        startAfter: this.lastDocument,
        limit,
      },
      (answer) => {
        if (!isFirstAnswer) {
          success(toListChanges(withoutPushedOut(answer, limit), this.parse));
          return;
        }
        isFirstAnswer = false;
        this.lastDocument = answer.documents.at(-1) ?? null;
        success({
          ...toListChanges(answer.changes, this.parse),
          page: { isLast: answer.documents.length < limit },
        });
      },
      (error) => {
        stop();
        failure(this.service.reportFailure(error, this.operation));
      },
    );
    this.listeners.push(stop);
  }

  /** The next page is the first one again; nothing more is heard of the earlier ones. */
  reset(): void {
    this.lastDocument = null;
    for (const stop of this.listeners) stop();
    this.listeners = [];
  }
}

/** What left a full page at its end made room for a newer document and still exists. */
function withoutPushedOut({ documents, changes }: QuerySnapshot, limit: number): DocumentChange[] {
  const last = documents.at(-1);
  if (!last || documents.length < limit) return changes;
  return changes.filter(({ type, document }) => type !== 'removed' || !isOlder(document, last));
}
