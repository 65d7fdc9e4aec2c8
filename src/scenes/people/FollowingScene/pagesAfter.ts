import { OperationError } from '@/core/OperationError';
import type { ListSource } from '@/scenes/shared/list/ListSource';

/** A list whose pages wait for something else, and fail with it. */
export function pagesAfter<Item>(
  find: () => Promise<unknown>,
  source: ListSource<Item>,
): ListSource<Item> {
  let beginning = 0;
  return {
    ...source,
    fetchPage(page, callbacks) {
      const asked = beginning;
      find().then(
        () => {
          // Nobody would end the listener of a page that begins after the reset.
          if (asked === beginning) source.fetchPage(page, callbacks);
        },
        (error: unknown) => callbacks.failure(OperationError.fromError(error)),
      );
    },
    reset() {
      beginning += 1;
      source.reset();
    },
  };
}
