import { FeedWorker } from './FeedWorker';

/** Owns what was asked for the feed as soon as the account was known, until there is a feed. */
export class FeedHeadStart {
  static readonly instance = new FeedHeadStart();

  private userId: string | undefined;
  private worker: FeedWorker | undefined;

  begin(userId: string) {
    this.drop();
    this.userId = userId;
    this.worker = new FeedWorker();
    this.worker.askEarly(userId);
  }

  /** For somebody else nothing was asked. */
  take(userId: string): FeedWorker {
    const { worker } = this;
    if (!worker || userId !== this.userId) {
      this.drop();
      return new FeedWorker();
    }
    this.worker = undefined;
    return worker;
  }

  /** The user is gone, blocked, or can't be found out for now. */
  drop() {
    this.worker?.forget();
    this.worker = undefined;
  }
}
