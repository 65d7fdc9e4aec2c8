import type { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import type { Comment } from '@/data/models/Comment';
import { parseComment } from '@/data/models/CommentParser';
import { setConnected } from '../../../../tests/support/netInfo';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { BaseService } from './BaseService';
import { newestFirst } from './creationTime';
import type { ListChanges } from './ListChanges';
import { LivePages } from './LivePages';
import { OneShotList } from './OneShotList';
import { UpdatesListener } from './UpdatesListener';

const backend = useLocalBackend();

/** Documents with the text "?" cannot be read. */
const parse = (data: unknown) => {
  const comment = parseComment(data);
  return comment?.text === '?' ? undefined : comment;
};

class Comments extends BaseService {
  protected readonly name = 'Comments';
  readonly pages = new LivePages(this, 'fetchComments', parse);
  readonly updates = new UpdatesListener(this, 'observeComments', parse);
  readonly oneShot = new OneShotList(this, 'readComments', parse, () => ({
    collection,
    order: newestFirst,
  }));
}

const opened = new Date(100_000);
let collection = '';
let comments: Comments;
let stopUpdates = () => {};
let lists = 0;

beforeEach(() => {
  collection = `list${lists++}`;
  comments = new Comments(TaskEnvironment.production);
});

afterEach(() => {
  comments.pages.reset();
  stopUpdates();
  setConnected(true);
});

/** Writes a comment that was made at the second, as the backend would. */
function write(second: number, text = 'text') {
  writeAll([second], text);
}

function writeAll(seconds: number[], text = 'text') {
  const writes = seconds.map((second) => {
    const fields = { uuid: String(second), createdAt: new Date(second * 1000), text };
    return { set: `${collection}/${second}`, fields };
  });
  backend.server.services.records.commit(writes);
}

function remove(second: number) {
  backend.server.services.records.commit([{ delete: `${collection}/${second}` }]);
}

/** Everything that a listener tells, in short: "page +9+8+7", "-8~6", "noInternetConnection". */
class Log {
  readonly lines: string[] = [];

  readonly success = ({ added, updated, deleted, page, goesOn }: ListChanges<Comment>) => {
    const list = (sign: string, items: Comment[]) => items.map(({ uuid }) => sign + uuid).join('');
    const changes = list('-', deleted) + list('+', added) + list('~', updated);
    const kind = page ? (page.isLast ? 'last page ' : 'page ') : goesOn ? 'goes on ' : '';
    this.lines.push(kind + changes);
  };

  readonly failure = ({ message }: OperationError) => {
    this.lines.push(message);
  };

  async reads(...lines: string[]) {
    const end = Date.now() + 20_000;
    while (this.lines.length < lines.length && Date.now() < end) await pause(5);
    await pause(30);
    expect(this.lines).toEqual(lines);
  }
}

const pause = (milliseconds: number) => new Promise((end) => setTimeout(end, milliseconds));

function fetchPage(limit = 3): Log {
  const log = new Log();
  comments.pages.fetchPage({ collection, date: opened, limit }, log);
  return log;
}

function observeUpdates(): Log {
  const log = new Log();
  stopUpdates = comments.updates.observe({ collection, date: opened }, log);
  return log;
}

test('pages hold what is older than the opening, the listener tells the rest', async () => {
  for (const second of [1, 2, 3, 4, 5, 100]) write(second);
  const updates = observeUpdates();
  await fetchPage().reads('page +5+4+3');
  await fetchPage().reads('last page +2+1');
  await updates.reads('+100');
  write(101);
  write(100, 'new text');
  remove(101);
  await updates.reads('+100', '+101', '~100', '-101');
});

test('without news the listener says so and goes on', async () => {
  const updates = observeUpdates();
  await updates.reads('noDataAvailable');
  write(101);
  await updates.reads('noDataAvailable', '+101');
});

test('each page tells what happens between its neighbours, and nothing else', async () => {
  writeAll([10, 20, 30, 40, 50, 60, 70, 80]);
  const first = fetchPage();
  await first.reads('page +80+70+60');
  const second = fetchPage();
  await second.reads('page +50+40+30');
  remove(70);
  write(55);
  write(60, 'new text');
  await first.reads('page +80+70+60', '-70', '~60');
  await second.reads('page +50+40+30', '+55');
  write(30, 'new text');
  remove(30);
  await second.reads('page +50+40+30', '+55', '~30', '-30');
  await fetchPage().reads('last page +20+10');
});

test('an old item that comes late pushes none out', async () => {
  writeAll([10, 20, 30, 40]);
  const page = fetchPage();
  await page.reads('page +40+30+20');
  write(35);
  await page.reads('page +40+30+20', '+35');
  write(25);
  remove(20);
  await page.reads('page +40+30+20', '+35', '+25', '-20');
  await fetchPage().reads('last page +10');
});

test('a short list stays whole when it grows', async () => {
  writeAll([10, 20]);
  const page = fetchPage();
  await page.reads('last page +20+10');
  writeAll([5, 15, 25]);
  await page.reads('last page +20+10', '+25+15+5');
});

test('a list that had ended goes on when more comes than fits', async () => {
  const page = fetchPage();
  await page.reads('last page ');
  writeAll([10, 20, 30, 40]);
  await page.reads('last page ', 'goes on +40+30+20');
  await fetchPage().reads('last page +10');
});

test('of very many at once the newest come first; what stood behind them comes again', async () => {
  writeAll([40, 30]);
  await fetchPage(1).reads('page +40');
  const second = fetchPage(1);
  await second.reads('page +30');
  await fetchPage(1).reads('last page ');
  writeAll([31, 32, 33, 34, 35, 36]);
  await second.reads('page +30', 'goes on -30+36+35+34+33+32');
  await fetchPage(1).reads('page +31');
  await fetchPage(1).reads('page +30');
});

test('a page that was emptied does not start the list again', async () => {
  writeAll([1, 2, 3]);
  await fetchPage(1).reads('page +3');
  const second = fetchPage(1);
  await second.reads('page +2');
  remove(2);
  await second.reads('page +2', '-2+1');
  remove(1);
  await second.reads('page +2', '-2+1', '-1');
  const third = fetchPage(1);
  await third.reads('last page ');
  writeAll([1, 2]);
  await third.reads('last page ', 'goes on +2');
  await fetchPage(1).reads('page +1');
});

test('after a reset nothing is heard of the earlier pages, and the list begins anew', async () => {
  for (const second of [1, 2, 3, 4]) write(second);
  const heard = fetchPage();
  await heard.reads('page +4+3+2');
  const awaited = fetchPage();
  comments.pages.reset();
  remove(3);
  await fetchPage().reads('page +4+2+1');
  await awaited.reads();
  await heard.reads('page +4+3+2');
});

test('documents that cannot be read are left out and do not end the list', async () => {
  for (const second of [1, 2, 4, 5]) write(second);
  write(3, '?');
  await fetchPage().reads('page +5+4');
  await fetchPage().reads('last page +2+1');
});

test('without a connection a page fails at once and can be asked for again', async () => {
  write(1);
  setConnected(false);
  const [failed, updates] = [fetchPage(), observeUpdates()];
  await failed.reads('noInternetConnection');
  await updates.reads('noInternetConnection');
  setConnected(true);
  await updates.reads('noInternetConnection', 'noDataAvailable');
  await fetchPage().reads('last page +1');
  await failed.reads('noInternetConnection');
});

test('a kind of item without a list is told at once', () => {
  const log = new Log();
  comments.pages.fetchPage({ collection: undefined, date: opened, limit: 3 }, log);
  comments.updates.observe({ collection: undefined, date: opened }, log);
  expect(log.lines).toEqual(['objectNoCollection', 'objectNoCollection']);
});

test('in memory every list is empty, at once', async () => {
  comments = new Comments(TaskEnvironment.memory);
  expect(fetchPage().lines).toEqual(['last page ']);
  expect(observeUpdates().lines).toEqual(['']);
  expect(await comments.oneShot.fetchPage({ limit: 2 })).toEqual({ items: [], isLast: true });
});

test('pages that are read once follow each other, until a reset', async () => {
  for (const second of [1, 2, 3, 4, 5]) write(second);
  const read = async () => {
    const { items } = await comments.oneShot.fetchPage({ limit: 2 });
    return items.map(({ uuid }) => uuid).join();
  };
  expect(await read()).toBe('5,4');
  const late = read();
  comments.oneShot.reset();
  expect(await late).toBe('3,2');
  expect([await read(), await read(), await read(), await read()]).toEqual(['5,4', '3,2', '1', '']);
  expect(await read()).toBe('5,4');
});
