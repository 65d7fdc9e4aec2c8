import { OperationError } from '@/core/OperationError';
import { observeDocument } from '@/platform/cloud/documents';
import type { Stop } from '@/platform/stop.types';
import type { BaseService } from './BaseService';
import type { Callbacks } from './Callbacks';
import type { ParseItem } from './ListChanges';

/**
 * One document that is followed while a screen shows it. Where it doesn't exist the answer is the
 * failure `objectNotFound`; should it come back, it is told again.
 */
export class ObservedDocument<Item> {
  private stopListening: Stop | undefined;

  constructor(
    private readonly service: BaseService,
    /** Under which failures are logged. */
    private readonly operation: string,
    private readonly parse: ParseItem<Item>,
    private readonly memoryItem: () => Item,
  ) {}

  /**
   * The path is empty where the document's id isn't known. Who observes again no longer hears what
   * was asked for before.
   */
  observe(path: string, { success, failure }: Callbacks<Item>): Stop {
    if (this.service.isInvalidEnvironment()) {
      success(this.memoryItem());
      return this.stop;
    }
    if (!path) {
      failure(OperationError.objectNoId);
      return this.stop;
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
    return this.stop;
  }

  private readonly stop = () => {
    this.stopListening?.();
    this.stopListening = undefined;
  };
}
