import { CrashManager } from './CrashManager';
import { toError } from './helpers/toError';
import { TaskEnvironment } from './TaskEnvironment';

export abstract class BaseService {
  private readonly crashManager = new CrashManager();

  constructor(readonly environment: TaskEnvironment) {}

  /** There is no backend to ask: the service answers from memory. */
  isInvalidEnvironment(): boolean {
    return this.environment === TaskEnvironment.memory;
  }

  logError(thrown: unknown, methodName: string, fileName: string) {
    const error = toError(thrown);
    if (this.environment !== TaskEnvironment.memory) {
      this.crashManager.logError(new CrashManager.Model(error, methodName, fileName));
    }
    if (this.environment !== TaskEnvironment.production) {
      console.error(`File: ${fileName}, method: ${methodName}, error: ${error.message}`);
    }
  }
}
