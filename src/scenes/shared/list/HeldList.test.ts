import { Lifetime } from '@/core/Lifetime';
import { OperationError } from '@/core/OperationError';
import type { Page } from '@/data/services/shared/OneShotList';
import { announceInternetReturn } from '@/platform/internet';
import { setConnected } from '../../../../tests/support/netInfo';
import { TestSource } from '../../../../tests/support/TestSource';
import { HeldList } from './HeldList';
import { pagesOf } from './ListSource';

const settle = () => new Promise((resolve) => setTimeout(resolve));

interface Catch extends HeldList.Item {
  likes: number;
  isFromBlockedUser?: boolean;
}

/** The larger the day, the newer the catch. */
const caught = (day: number, more: Partial<Catch> = {}): Catch => ({
  uuid: `c${day}`,
  createdAt: new Date(2025, 5, day),
  likes: 0,
  ...more,
});

function openList() {
  const source = new TestSource<Catch>();
  const owner = {
    isHidden: ({ isFromBlockedUser = false }: Catch) => isFromBlockedUser,
    prepareItems: jest.fn<Promise<unknown>, [Catch[]]>(() => Promise.resolve()),
    listDidChange: jest.fn(),
    listDidUpdateItems: jest.fn(),
    listDidReceiveNews: jest.fn(),
  } satisfies HeldList.Owner<Catch>;
  const open = () => {
    const lifetime = new Lifetime();
    const list = new HeldList(source, owner, { limit: 2, date: new Date() }, lifetime);
    list.open();
    return { list, close: () => lifetime.end() };
  };
  return { source, owner, open, ...open() };
}

const idsOf = ({ items }: HeldList<Catch>) => items.map(({ uuid }) => uuid).join(' ');

test('pages follow one another until the last one', async () => {
  const { source, list } = openList();
  list.fetchPage();
  list.fetchPage();
  expect([source.pages.length, list.isFetching]).toEqual([1, true]);
  source.answerPage(0, { added: [caught(9), caught(8)], isLast: false });
  await settle();
  expect([idsOf(list), list.isFetching, list.isAtEnd]).toEqual(['c9 c8', false, false]);
  list.fetchPage();
  source.answerPage(1, { added: [caught(7)], isLast: true });
  await settle();
  list.fetchPage();
  expect([idsOf(list), list.isAtEnd, source.pages.length]).toEqual(['c9 c8 c7', true, 2]);
});

test('what an earlier page tells later is no page', async () => {
  const { source, list } = openList();
  list.fetchPage();
  source.answerPage(0, { added: [caught(9), caught(7)], isLast: false });
  await settle();
  const [, seventh] = list.items;
  list.fetchPage();
  // One is deleted, the next one moves up, and somebody likes another.
  source.answerPage(0, {
    added: [caught(6)],
    updated: [caught(7, { likes: 3 })],
    deleted: [caught(9)],
  });
  await settle();
  expect([idsOf(list), list.isFetching, list.pageCount]).toEqual(['c7 c6', true, 1]);
  expect(list.items[0]).toBe(seventh);
  expect(seventh?.likes).toBe(3);
  source.answerPage(1, { added: [caught(6), caught(5)], isLast: false });
  await settle();
  expect(idsOf(list)).toBe('c7 c6 c5');
});

test('what is new stands on top, once, whoever tells of it', async () => {
  const { source, owner, list } = openList();
  source.answerUpdates({ added: [caught(12), caught(11)] });
  list.fetchPage();
  source.answerPage(0, { added: [caught(11, { likes: 1 }), caught(10)], isLast: false });
  source.answerUpdates({ added: [caught(13)] });
  await settle();
  expect(idsOf(list)).toBe('c13 c12 c11 c10');
  expect(list.items[2]?.likes).toBe(1);
  // What was there at the opening is none.
  const news: Catch[][] = owner.listDidReceiveNews.mock.calls.map(([, items]) => items);
  expect(news.map((items) => items.map(({ uuid }) => uuid))).toEqual([['c13']]);
});

test('answers count in their order, also while one waits for what shows with it', async () => {
  const { source, owner, list } = openList();
  let goOn = () => {};
  owner.prepareItems.mockReturnValueOnce(new Promise<void>((resolve) => (goOn = resolve)));
  list.fetchPage();
  source.answerPage(0, { added: [caught(9), caught(8)], isLast: false });
  source.answerPage(0, { deleted: [caught(9)] });
  await settle();
  expect([idsOf(list), list.isFetching]).toEqual(['', true]);
  goOn();
  await settle();
  expect([idsOf(list), list.isFetching]).toEqual(['c8', false]);
});

test('what had no connection is asked for again with it, unless the list has closed', async () => {
  const { source, list, open } = openList();
  const other = open();
  for (const one of [list, other.list]) one.fetchPage();
  setConnected(false);
  for (const page of source.pages) page.failure(OperationError.noInternetConnection);
  await settle();
  other.close();
  setConnected(true);
  expect([list.isFetching, list.error, source.pages.length]).toEqual([true, undefined, 3]);
  setConnected(false);
  setConnected(true);
  expect(source.pages.length).toBe(3);
});

test('a failed preparation or page holds nothing up', async () => {
  const { source, owner, list } = openList();
  owner.prepareItems.mockRejectedValueOnce(new Error());
  list.fetchPage();
  source.answerPage(0, { added: [caught(9), caught(8)], isLast: false });
  await settle();
  list.fetchPage();
  source.pages[1]?.failure(OperationError.noInternetConnection);
  await settle();
  expect([idsOf(list), list.error]).toEqual(['c9 c8', OperationError.noInternetConnection]);
  list.fetchPage();
  expect([list.error, source.pages.length]).toEqual([undefined, 3]);
});

test('a page that was lost in a dead spot is asked for again behind it, though the phone has noticed nothing', async () => {
  const { source, list } = openList();
  list.fetchPage();
  source.pages[0]?.failure(OperationError.noInternetConnection);
  await settle();
  announceInternetReturn();
  expect([source.pages.length, list.isFetching]).toEqual([2, true]);
});

test('a page of which nothing shows brings the next one', async () => {
  const { source, list } = openList();
  const hidden = { isFromBlockedUser: true };
  list.fetchPage();
  source.answerPage(0, { added: [caught(9, hidden), caught(8, hidden)], isLast: false });
  await settle();
  source.answerPage(1, { added: [caught(7, hidden), caught(6)], isLast: false });
  await settle();
  expect([source.pages.length, list.isFetching]).toEqual([2, false]);
  expect(list.visibleItems().map(({ uuid }) => uuid)).toEqual(['c6']);
});

test('an item that was given another date moves, whichever listener tells first', async () => {
  const { source, list } = openList();
  list.fetchPage();
  source.answerPage(0, { added: [caught(9), caught(8)], isLast: true });
  source.answerUpdates({ added: [{ ...caught(12), uuid: 'c8' }] });
  source.answerPage(0, { deleted: [caught(8)] });
  await settle();
  expect(idsOf(list)).toBe('c8 c9');
});

test('a page that was emptied brings the next one', async () => {
  const { source, list } = openList();
  list.fetchPage();
  source.answerPage(0, { added: [caught(9), caught(8)], isLast: false });
  await settle();
  source.answerPage(0, { deleted: [caught(9), caught(8)] });
  await settle();
  expect([source.pages.length, list.isFetching]).toEqual([2, true]);
});

test('a list that had ended goes on, at once if somebody waits at its end', async () => {
  const { source, list } = openList();
  list.fetchPage();
  source.answerPage(0, { added: [caught(9)], isLast: true });
  await settle();
  source.answerPage(0, { added: [caught(8)], goesOn: true });
  await settle();
  expect([list.isAtEnd, source.pages.length]).toEqual([false, 1]);
  list.fetchPage();
  source.answerPage(1, { isLast: true });
  await settle();
  list.fetchPage();
  source.answerPage(1, { added: [caught(7), caught(6)], goesOn: true });
  await settle();
  expect([idsOf(list), source.pages.length]).toEqual(['c9 c8 c7 c6', 3]);
});

test('a closed list hears nothing more; the next one begins anew', async () => {
  const { source, owner, list, close, open } = openList();
  let goOn = () => {};
  owner.prepareItems.mockReturnValueOnce(new Promise<void>((resolve) => (goOn = resolve)));
  list.fetchPage();
  source.answerPage(0, { added: [caught(9)], isLast: true });
  close();
  const { list: next } = open();
  next.fetchPage();
  owner.listDidChange.mockClear();
  goOn();
  source.answerPage(0, { added: [caught(8)] });
  list.fetchPage();
  await settle();
  expect([idsOf(list), source.calls]).toEqual(['', ' observe page stop reset observe page']);
  expect(owner.listDidChange).not.toHaveBeenCalled();
  source.answerPage(1, { added: [caught(9)], isLast: true });
  await settle();
  expect(idsOf(next)).toBe('c9');
});

test('what the user has just made or deleted shows at once, and stays so', async () => {
  const { source, list } = openList();
  list.fetchPage();
  source.answerPage(0, { added: [caught(9), caught(8)], isLast: true });
  await settle();
  const own = caught(10);
  list.add(own);
  list.remove(caught(9));
  expect(idsOf(list)).toBe('c10 c8');
  source.answerUpdates({ added: [caught(10, { likes: 1 })] });
  source.answerPage(0, { updated: [caught(9)], added: [caught(9)] });
  await settle();
  expect([idsOf(list), list.items[0] === own, own.likes]).toEqual(['c10 c8', true, 1]);
});

test('a list that is read once keeps its order; begun anew, it forgets what was asked', async () => {
  const answers: ((page: Page<Catch>) => void)[] = [];
  const source = pagesOf(() => new Promise<Page<Catch>>((answer) => answers.push(answer)));
  const { owner } = openList();
  const list = new HeldList(source, owner, { limit: 2, date: new Date() }, new Lifetime());
  list.open();
  list.fetchPage();
  answers[0]?.({ items: [caught(3), caught(9)], isLast: false });
  await settle();
  list.fetchPage();
  expect(idsOf(list)).toBe('c3 c9');
  list.restart();
  answers[1]?.({ items: [caught(1)], isLast: true });
  await settle();
  expect([idsOf(list), list.isFetching]).toEqual(['', true]);
  answers[2]?.({ items: [caught(5), caught(7)], isLast: true });
  await settle();
  expect([idsOf(list), list.isFetching, list.isAtEnd]).toEqual(['c5 c7', false, true]);
});
