import { TaskEnvironment } from '@/core/TaskEnvironment';

export class TaskConfigurator {
  static readonly instance = new TaskConfigurator();

  /** Chosen once, at start-up. */
  environment = TaskEnvironment.memory;
}
