import { BaseService } from '@/core/BaseService';
import { OperationError } from '@/core/OperationError';
import { currentAccount } from '@/platform/cloud/accounts';

/**
 * A service that asks the cloud, or answers from memory where there is none. Its failures are
 * logged under its name and reach the caller as an `OperationError`.
 */
export abstract class CloudService extends BaseService {
  /** The class's name, which the finished app's own code has lost. */
  protected abstract readonly name: string;

  async ask<Answer>(
    operation: string,
    memoryAnswer: Answer,
    work: () => Promise<Answer>,
  ): Promise<Answer> {
    if (this.isInvalidEnvironment()) return memoryAnswer;
    try {
      return await work();
    } catch (error) {
      throw this.reportFailure(error, operation);
    }
  }

  reportFailure(error: unknown, operation: string): OperationError {
    const failure = OperationError.fromError(error);
    if (this.isWorthReporting(failure)) this.logError(error, operation, this.name);
    return failure;
  }

  /** Whatever is still open after a logout gets refused. */
  protected isWorthReporting(_failure: OperationError): boolean {
    return currentAccount() !== null;
  }
}
