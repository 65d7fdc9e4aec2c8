import type { OperationError } from '@/core/OperationError';

/** Who listens: `success` may come many times, and also after a `failure`. */
export interface Callbacks<Answer> {
  success(answer: Answer): void;
  failure(error: OperationError): void;
}
