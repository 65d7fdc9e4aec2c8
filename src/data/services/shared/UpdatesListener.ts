import { OperationError } from '@/core/OperationError';
import { observeQuery } from '@/platform/cloud/documents';
import type { Filter } from '@/platform/cloud/documents.types';
import type { Stop } from '@/platform/stop.types';
import type { BaseService } from './BaseService';
import { createdSince, newestFirst } from './creationTime';
import { type ListCallbacks, type ParseItem, toListChanges } from './ListChanges';

interface UpdatesRequest {
  /** Absent for a kind of item that has no such list. */
  collection: string | undefined;
  /** When the list was opened. Without it, the filters alone say what is listened to. */
  date?: Date;
  filters?: Filter[];
  /** For the newest only. */
  limit?: number;
}

/**
 * Tells of the items that are created after a list was opened, and of their later changes. As long
 * as there are none it fails with `noDataAvailable`, and goes on listening.
 */
export class UpdatesListener<Item> {
  private stopListening: Stop | undefined;

  constructor(
    private readonly service: BaseService,
    /** Under which failures are logged. */
    private readonly operation: string,
    private readonly parse: ParseItem<Item>,
  ) {}

  observe(request: UpdatesRequest, { success, failure }: ListCallbacks<Item>): Stop {
    const { collection, date, filters = [], limit } = request;
    if (this.service.isInvalidEnvironment()) {
      success({ added: [], updated: [], deleted: [] });
      return this.stop;
    }
    if (!collection) {
      failure(OperationError.objectNoCollection);
      return this.stop;
    }
    this.stop();
    this.stopListening = observeQuery(
      {
        collection,
        filters: date ? [createdSince(date), ...filters] : filters,
        order: newestFirst,
        limit,
      },
      ({ changes }) => {
        if (changes.length === 0) failure(OperationError.noDataAvailable);
        else success(toListChanges(changes, this.parse));
      },
      (error) => failure(this.service.reportFailure(error, this.operation)),
    );
    return this.stop;
  }

  private readonly stop = () => {
    this.stopListening?.();
    this.stopListening = undefined;
  };
}
