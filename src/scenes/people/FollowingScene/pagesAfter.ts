import { OperationError } from '@/core/OperationError';
import type { ListSource } from '@/scenes/shared/list/ListSource';

/** A list whose answers wait for something else, and which fails with it. */
export function pagesAfter<Item>(
  find: () => Promise<unknown>,
  source: ListSource<Item>,
): ListSource<Item> {
  return {
    ...source,
    fetchPage(page, { success, failure }) {
      const found = find();
      const afterwards = (tell: () => void) => void found.then(tell, () => {});
      found.catch((error: unknown) => {
        // Whoever tries again begins with the same page.
        source.reset();
        failure(OperationError.fromError(error));
      });
      source.fetchPage(page, {
        success: (changes) => afterwards(() => success(changes)),
        failure: (error) => afterwards(() => failure(error)),
      });
    },
  };
}
