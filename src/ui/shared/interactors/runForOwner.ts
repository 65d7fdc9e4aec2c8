import { OperationError } from '@/core/OperationError';
import type { Callbacks } from '@/data/services/shared/Callbacks';

interface Steps<Result> extends Callbacks<Result> {
  will(): void;
}

/**
 * Does a piece of work for a screen that hears when it starts and how it ends. While the screen
 * is busy with the same already, nothing happens.
 */
export function runForOwner<Result>(
  { isLoading }: { isLoading: boolean },
  work: () => Promise<Result>,
  steps: Steps<Result>,
): void {
  if (isLoading) return;
  steps.will();
  void answer(work(), steps);
}

/** What goes wrong in the owner's own success callback is no failure of the work. */
async function answer<Result>(work: Promise<Result>, { success, failure }: Callbacks<Result>) {
  let result: Result;
  try {
    result = await work;
  } catch (error) {
    failure(OperationError.fromError(error));
    return;
  }
  success(result);
}
