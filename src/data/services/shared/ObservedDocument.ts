import { OperationError } from '@/core/OperationError';
import { observeDocument } from '@/platform/cloud/documents';
import type { StopListening } from '@/platform/cloud/documents.types';
import type { BaseService } from './BaseService';
import type { Callbacks } from './Callbacks';
import type { ParseItem } from './ListChanges';

/**
 * One document that is followed while a screen shows it. Where it doesn't exist the answer is the
 * failure `objectNotFound`; should it come back, it is told again.
 */
export class ObservedDocument<Item> {
  private stopListening: StopListening | null = null;

  constructor(
    private readonly service: BaseService,
    /** Under which failures are logged. */
    private readonly operation: string,
    private readonly parse: ParseItem<Item>,
    private readonly memoryItem: () => Item,
  ) {}

  /** The path is empty where the document's id isn't known. */
  observe(path: string, { success, failure }: Callbacks<Item>): void {
    if (this.service.isInvalidEnvironment()) {
      success(this.memoryItem());
      return;
    }
    if (!path) {
      failure(OperationError.objectNoId);
      return;
    }
    this.stop();
    this.stopListening = observeDocument(
      path,
      ({ data }) => {
        const item = this.parse(data);
        if (item) success(item);
        else failure(OperationError.objectNotFound);
      },
      (error) => failure(this.service.reportFailure(error, this.operation)),
    );
  }

  stop(): void {
    this.stopListening?.();
    this.stopListening = null;
  }
}
