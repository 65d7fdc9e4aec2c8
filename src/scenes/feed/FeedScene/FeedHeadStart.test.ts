/*
 * Checks that what was asked before the feed opened is handed to the right user and not asked for
 * a second time. It works against a local backend and spies on fetchPage, so the count of calls
 * tells whether the early request was used. openFeed reads the outcome through a HeldList over the
 * worker's feeds.
 */
import { Lifetime } from '@/core/Lifetime';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import type { Feed } from '@/data/models/Feed';
import { LivePages } from '@/data/services/shared/LivePages';
import { HeldList } from '@/scenes/shared/list/HeldList';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { FeedHeadStart } from './FeedHeadStart';
import type { FeedWorker } from './FeedWorker';

const backend = useLocalBackend();
const headStart = FeedHeadStart.instance;
const fetchPage = jest.spyOn(LivePages.prototype, 'fetchPage');

beforeAll(() => {
  TaskConfigurator.instance.environment = TaskEnvironment.production;
});
// Both tests share the spy, so without this their counts would add up. The real fetchPage stays in
// place behind it.
beforeEach(() => fetchPage.mockClear());

function write(uuid: string, createdAt = new Date()) {
  const fields = { uuid, createdAt, type: 'catch' };
  backend.server.services.records.commit([{ set: `all_feeds/${uuid}`, fields }]);
}

/** What a feed holds that opens now, once it has as many items. */
async function openFeed({ allFeeds }: FeedWorker, count: number) {
  const hears = { listDidChange() {}, listDidUpdateItems() {} };
  const lifetime = new Lifetime();
  const list = new HeldList<Feed>(allFeeds, hears, { limit: 10, date: new Date() }, lifetime);
  list.open();
  list.fetchPage();
  // Looks again every 10 ms. If the items don't come, the test ends by jest's timeout.
  while (list.items.length < count) await new Promise((resolve) => setTimeout(resolve, 10));
  lifetime.end();
  return list.items.map(({ uuid }) => uuid);
}

test('the feed gets what was asked before it was there, and all that was created meanwhile', async () => {
  write('old', new Date(2025, 5, 1));
  headStart.begin('ana');
  // Gives the early request time to finish, so that 'new' is created after it. The single call
  // counted below shows that no second page brought it.
  await new Promise((resolve) => setTimeout(resolve, 300));
  write('new');
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await openFeed(headStart.take('ana'), 2)).toEqual(['new', 'old']);
  expect(fetchPage).toHaveBeenCalledTimes(1);
});

// Writes nothing itself: the two records it expects come from the test before, so the order of the
// tests matters.
test('nobody gets what was asked for somebody else', async () => {
  headStart.begin('ana');
  const asked = headStart.take('ion');
  expect(await openFeed(asked, 2)).toHaveLength(2);
  expect(headStart.take('ana')).not.toBe(asked);
  // One call for what was begun for 'ana', one for the list opened for 'ion'.
  expect(fetchPage).toHaveBeenCalledTimes(2);
});
