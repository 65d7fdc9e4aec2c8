import { OperationError } from '@/core/OperationError';
import { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { FeedTask } from '@/data/services/feeds/FeedTask';
import { LikeTask } from '@/data/services/likes/LikeTask';
import { announceInternetReturn, isReturnAwaited } from '@/platform/internet';
import { KnownLikes } from './KnownLikes';

const likes = KnownLikes.instance;
/** What the backend knows. */
let liked: Set<string>;
let isOnline: boolean;
let isAnswerLost: boolean;
let id = 0;

function ask(work: () => void) {
  if (!isOnline) return Promise.reject(OperationError.noInternetConnection);
  work();
  return isAnswerLost ? Promise.reject(OperationError.noInternetConnection) : Promise.resolve();
}

beforeEach(() => {
  User.currentUser = Object.assign(new User(), { uuid: 'ana' });
  [liked, isOnline, isAnswerLost] = [new Set(), true, false];
  jest
    .spyOn(FeedTask.prototype, 'fetchLikedFeeds')
    .mockImplementation(({ feedsIds }) =>
      isOnline
        ? Promise.resolve(new Set(feedsIds.filter((one) => liked.has(one))))
        : Promise.reject(OperationError.noInternetConnection),
    );
  jest.spyOn(LikeTask.prototype, 'addLike').mockImplementation((like) => {
    const { uuid = '' } = like.feed ?? {};
    if (liked.has(uuid)) return Promise.reject(OperationError.likeAlreadyExists);
    return ask(() => liked.add(uuid));
  });
  jest
    .spyOn(LikeTask.prototype, 'deleteLike')
    .mockImplementation(({ feedId }) => ask(() => liked.delete(feedId)));
});

afterEach(() => jest.restoreAllMocks());

function newCatch(likeCount = 3): Feed {
  const feed = Object.assign(new Feed(), { uuid: `c${id++}`, type: Feed.Type.catch, likeCount });
  likes.learn(feed);
  return feed;
}

/** The same catch as another screen holds it. */
const copyOf = (feed: Feed, likeCount = feed.likeCount) =>
  Object.assign(new Feed(), feed, { likeCount });

const stateOf = (feed: Feed) => {
  const { isLiked, likeCount } = likes.of(feed);
  return [isLiked, likeCount];
};

test('what one screen likes another takes back, and each hears of it', async () => {
  const feed = newCatch();
  const heard: unknown[] = [];
  const stop = likes.observe(() => heard.push(likes.of(feed).likeCount));
  await likes.toggle(feed);
  expect(stateOf(feed)).toEqual([true, 4]);
  await likes.toggle(copyOf(feed));
  expect([...stateOf(feed), liked.size]).toEqual([false, 3, 0]);
  stop();
  expect(heard).toEqual([3, 4, 4, 3]);
});

test('a second tap in between does nothing', async () => {
  const feed = newCatch();
  await Promise.all([likes.toggle(feed), likes.toggle(feed)]);
  expect(stateOf(feed)).toEqual([true, 4]);
});

test('what another phone has done already changes no count', async () => {
  const feed = newCatch();
  liked.add(feed.uuid ?? '');
  await likes.toggle(feed);
  expect(stateOf(feed)).toEqual([true, 3]);
  liked.clear();
  await likes.toggle(feed);
  expect(stateOf(feed)).toEqual([false, 3]);
});

test('a heart tapped before it is known to be red stays red', async () => {
  const feed = newCatch();
  liked.add(feed.uuid ?? '');
  const finding = likes.find([feed.uuid ?? '']);
  await Promise.all([likes.toggle(feed), finding]);
  expect(stateOf(feed)).toEqual([true, 3]);
});

test('what a weak line has kept back comes with the next question', async () => {
  const [missed, next] = [newCatch(), newCatch()];
  liked.add(missed.uuid ?? '');
  isOnline = false;
  await expect(likes.find([missed.uuid ?? ''])).rejects.toBe(OperationError.noInternetConnection);
  isOnline = true;
  await likes.find([next.uuid ?? '']);
  expect([missed, next].map((feed) => likes.of(feed).isLiked)).toEqual([true, false]);
});

test('a screen that asks during a tap, and is told late of before, changes nothing', async () => {
  const feed = newCatch();
  const tap = likes.toggle(feed);
  let answer = (_: Set<string>) => {};
  const before = new Promise<Set<string>>((resolve) => (answer = resolve));
  jest.mocked(FeedTask.prototype.fetchLikedFeeds).mockReturnValueOnce(before);
  const finding = likes.find([feed.uuid ?? '']);
  await tap;
  answer(new Set());
  await finding;
  expect(stateOf(feed)).toEqual([true, 4]);
});

test('a like whose answer is lost counts, one that never arrived does not', async () => {
  const feed = newCatch();
  isAnswerLost = true;
  await likes.toggle(feed);
  expect(stateOf(feed)).toEqual([true, 4]);
  isOnline = false;
  await expect(likes.toggle(feed)).rejects.toBe(OperationError.noInternetConnection);
  expect(stateOf(feed)).toEqual([true, 4]);
});

test('a like without any answer shows once the line is back, and then nobody waits', async () => {
  const feed = newCatch();
  jest.mocked(LikeTask.prototype.addLike).mockImplementationOnce(() => {
    liked.add(feed.uuid ?? '');
    isOnline = false;
    return Promise.reject(OperationError.noInternetConnection);
  });
  await expect(likes.toggle(feed)).rejects.toBe(OperationError.noInternetConnection);
  expect(likes.of(feed).isLiked).toBeFalsy();
  isOnline = true;
  announceInternetReturn();
  await new Promise(setImmediate);
  expect([likes.of(feed).isLiked, isReturnAwaited()]).toEqual([true, false]);
});

test('the newest count stands, and no copy from before the tap', async () => {
  const feed = newCatch();
  const answer = likes.toggle(feed);
  likes.learn(copyOf(feed, 9));
  await answer;
  expect(stateOf(feed)).toEqual([true, 9]);
  await likes.toggle(feed);
  const late = copyOf(feed, 9);
  likes.learn(late);
  expect([late.likeCount, ...stateOf(feed)]).toEqual([8, false, 8]);
  likes.learn(copyOf(feed, 7));
  expect(stateOf(feed)).toEqual([false, 7]);
});

test('somebody else begins without likes', async () => {
  const feed = newCatch();
  await likes.toggle(feed);
  User.currentUser = Object.assign(new User(), { uuid: 'ion' });
  expect(likes.of(feed).isLiked).toBeUndefined();
});
