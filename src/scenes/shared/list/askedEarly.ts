import type { ListCallbacks, PageRequest } from '@/data/services/shared/ListChanges';
import type { ListSource } from './ListSource';

/**
 * Asks for a live list's first page before there is a screen. Whoever then wants that page is told
 * all that has come meanwhile; if it could not be had, it is asked for again.
 */
export function askedEarly<Item>(
  { fetchPage, reset, observe }: Required<ListSource<Item>>,
  firstPage: PageRequest,
): ListSource<Item> {
  let hand: ((callbacks: ListCallbacks<Item>) => void) | undefined;
  const asker = new Promise<ListCallbacks<Item>>((resolve) => {
    hand = resolve;
  });
  fetchPage(firstPage, {
    success: (changes) => void asker.then(({ success }) => success(changes)),
    failure(error) {
      if (hand) hand = undefined;
      else void asker.then(({ failure }) => failure(error));
    },
  });
  return {
    fetchPage(page, callbacks) {
      if (hand) hand(callbacks);
      else fetchPage(page, callbacks);
      hand = undefined;
    },
    reset() {
      hand = undefined;
      reset();
    },
    // What was created since then stands on no page.
    observe: (opening, callbacks) => observe({ ...opening, date: firstPage.date }, callbacks),
  };
}
