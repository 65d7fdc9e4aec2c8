import { Lifetime } from '@/core/Lifetime';
import { DependencyManager } from '@/core/managers/DependencyManager';
import { OperationError } from '@/core/OperationError';
import type { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import type { Stop } from '@/platform/stop.types';
import { SecondTry } from '../SecondTry';
import { LikeWorker } from './LikeWorker';

/** So long copies of an item may still tell the count from before the user's own tap. */
const COPYING_TIME = 5_000;

class KnownLike {
  /** Absent until it has been found out. */
  isLiked: boolean | undefined;
  isLoading = false;
  likeCount: number | undefined;
  /** The count that the user's own tap has changed. */
  outdated: { likeCount: number; until: number } | undefined;
  /** Which items are liked, as long as the answer is on its way. */
  answer: Promise<Set<string> | undefined> | undefined;
  /** There was no answer. */
  isMissed = false;
}

/**
 * Whether the signed-in user likes an item, and how often it is liked: known once for the whole
 * app, so that every screen that shows the item tells the same.
 */
export class KnownLikes {
  static readonly instance = new KnownLikes();

  private userId: string | undefined;
  private likes = new Map<string | undefined, KnownLike>();
  private readonly secondTry = new SecondTry(new Lifetime());
  private readonly observers = new Set<(id: string) => void>();

  of({ uuid }: { uuid?: string }): KnownLikes.Like {
    return this.like(uuid);
  }

  observe(onChange: (id: string) => void): Stop {
    this.observers.add(onChange);
    return () => this.observers.delete(onChange);
  }

  /** What is known belongs to the account. */
  private like(id: string | undefined): KnownLike {
    const userId = User.currentUser?.uuid;
    if (userId !== this.userId) {
      this.userId = userId;
      this.likes = new Map();
    }
    const like = this.likes.get(id) ?? new KnownLike();
    this.likes.set(id, like);
    return like;
  }

  private change(id: string, like: KnownLike, changes: Partial<KnownLike>) {
    Object.assign(like, changes);
    for (const onChange of this.observers) onChange(id);
  }

  /** A record has come: its count is the newest, or is set right. */
  learn(feed: Feed) {
    const { uuid, likeCount } = feed;
    if (!uuid) return;
    const like = this.like(uuid);
    const { outdated } = like;
    if (outdated?.likeCount === likeCount && Date.now() < outdated.until) {
      feed.likeCount = like.likeCount ?? likeCount;
      return;
    }
    like.outdated = undefined;
    if (like.likeCount !== likeCount) this.change(uuid, like, { likeCount });
  }

  /** Finds out which of them the user likes, and of those for which that has failed before. */
  async find(ids: string[]): Promise<void> {
    const userId = User.currentUser?.uuid;
    if (!userId || ids.length === 0) return;
    const wantedIds = [...new Set([...ids, ...this.missedIds()])];
    const search = new LikeWorker().findLiked(userId, wantedIds);
    const answer = search.catch(() => undefined);
    const asked = wantedIds.map((id) => ({ id, like: this.like(id) }));
    for (const { like } of asked) like.answer = answer;
    const likedIds = await answer;
    for (const { id, like } of asked) {
      // Whoever has tapped or asked meanwhile knows better.
      if (like.answer !== answer) continue;
      Object.assign(like, { answer: undefined, isMissed: !likedIds });
      const isLiked = likedIds?.has(id) ?? like.isLiked;
      if (isLiked !== like.isLiked) this.change(id, like, { isLiked });
    }
    this.waitForInternet();
    await search;
  }

  private missedIds(): string[] {
    return [...this.likes].flatMap(([id, { isMissed }]) => (id && isMissed ? id : []));
  }

  /** As long as an answer is missing. */
  private waitForInternet() {
    if (this.missedIds().length === 0) this.secondTry.forget();
    else this.secondTry.wait(() => void this.find(this.missedIds()).catch(() => {}));
  }

  /** Likes the item, or takes the like back. */
  async toggle(feed: Feed): Promise<void> {
    const { uuid: id } = feed;
    const user = User.currentUser;
    if (!id || !user?.uuid) return;
    const like = this.like(id);
    if (like.isLoading) return;
    const { answer, isLiked: wasLiked, likeCount = feed.likeCount } = like;
    this.change(id, like, { isLoading: true, answer: undefined, likeCount });
    try {
      // A heart that was tapped before it was known to be red was to become just that.
      const isLikedAlready = wasLiked === undefined && (await answer)?.has(id);
      const hasChanged = !isLikedAlready && (await this.send(user, feed, !wasLiked));
      // Whatever was asked meanwhile may tell of before.
      Object.assign(like, { isLiked: !wasLiked, answer: undefined, isMissed: false });
      if (hasChanged) count(like, likeCount, wasLiked ? -1 : 1);
    } catch (error) {
      // It may have arrived all the same, which whatever was asked meanwhile can't tell.
      if (error === OperationError.noInternetConnection) {
        Object.assign(like, { answer: undefined, isMissed: true });
      }
      throw error;
    } finally {
      this.change(id, like, { isLoading: false });
      this.waitForInternet();
    }
    if (like.isLiked) void DependencyManager.instance.shouldRateApp();
  }

  /** Whether that has changed anything: another phone of the user may have been first. */
  private async send(user: User, feed: Feed, isLiked: boolean): Promise<boolean> {
    const { uuid: id = '' } = feed;
    const worker = new LikeWorker();
    const isLikedNow = async () => (await worker.findLiked(user.uuid ?? '', [id])).has(id);
    if (!isLiked && !(await isLikedNow())) return false;
    try {
      await (isLiked ? worker.addLike(user, feed) : worker.deleteLike(user, id));
      return true;
    } catch (error) {
      if (error === OperationError.likeAlreadyExists) return false;
      // Only the answer may have been lost.
      if ((await isLikedNow().catch(() => !isLiked)) === isLiked) return true;
      throw error;
    }
  }
}

/** A count that has come from the backend since the tap is newer and stays. */
function count(like: KnownLike, likeCount: number, difference: 1 | -1) {
  if (like.likeCount !== likeCount) return;
  like.likeCount = Math.max(0, likeCount + difference);
  like.outdated = { likeCount, until: Date.now() + COPYING_TIME };
}

export namespace KnownLikes {
  export type Like = Readonly<Pick<KnownLike, 'isLiked' | 'isLoading' | 'likeCount'>>;
}
