import { CrashManager } from '@/core/CrashManager';
import { toError } from '@/core/helpers/toError';
import { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { currentAccount } from '@/platform/cloud/accounts';

/**
 * A service asks the cloud, or answers from memory where there is none. Its failures are logged
 * under its name and reach the caller as an `OperationError`.
 */
export abstract class BaseService {
  /** The class's name, which the finished app's own code has lost. */
  protected abstract readonly name: string;

  constructor(readonly environment: TaskEnvironment) {}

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

  /** There is no backend to ask: the service answers from memory. */
  isInvalidEnvironment(): boolean {
    return this.environment === TaskEnvironment.memory;
  }

  reportFailure(error: unknown, operation: string): OperationError {
    const failure = OperationError.fromError(error);
    if (this.isWorthReporting(failure)) this.logError(error, operation);
    return failure;
  }

  /** Whatever is still open after a logout gets refused. */
  protected isWorthReporting(_failure: OperationError): boolean {
    return currentAccount() !== null;
  }

  logError(thrown: unknown, operation: string) {
    const error = toError(thrown);
    if (this.environment !== TaskEnvironment.memory) {
      new CrashManager().logError(error, operation, this.name);
    }
    if (this.environment !== TaskEnvironment.production) {
      console.error(`File: ${this.name}, method: ${operation}, error: ${error.message}`);
    }
  }
}
