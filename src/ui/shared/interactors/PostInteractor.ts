/*
 * Takes a screen's requests about posts and reports back through its delegate. Each request goes
 * through `runForOwner`, which calls the will step, then starts the worker, and in the end calls
 * either success or failure. A request whose `isLoading` is set is dropped before any of that. The
 * interactor remembers nothing between calls, so the screen has to keep the busy flag itself, and
 * the will step is the moment to set it.
 */
import { DependencyManager } from '@/core/managers/DependencyManager';
import type { OperationError } from '@/core/OperationError';
import type { Feed } from '@/data/models/Feed';
import type { PostModels } from './PostModels';
import { PostWorker } from './PostWorker';
import { runForOwner } from './runForOwner';

/** Fetches, likes and deletes posts for a screen, which keeps the state. */
export class PostInteractor {
  private readonly worker = new PostWorker();

  constructor(private readonly delegate: PostInteractor.Delegate) {}

  shouldFetchPost(request: PostModels.Fetch): void {
    const { delegate } = this;
    // The will step runs before the worker is called, in the same turn, so the screen can show
    // itself busy before a result arrives.
    runForOwner(request, () => this.worker.fetchPost(request), {
      will: () => delegate.postInteractorWillFetchPost?.(this, request),
      success: (feed) => delegate.postInteractorSuccessDidFetchPost?.(this, feed, request),
      failure: (error) => delegate.postInteractorFailureDidFetchPost?.(this, error, request),
    });
  }

  shouldAddLikePost(request: PostModels.Like): void {
    const { delegate } = this;
    const { uuid: id, type } = request.feed;
    // Without an id or a type the delegate hears nothing, not even the will step, so a screen
    // mustn't wait for an answer then. An empty string counts as missing too.
    if (!id || !type) return;
    runForOwner(request, () => this.worker.addPostLike(id, type, request), {
      will: () => delegate.postInteractorWillAddPostLike(this, id, request),
      success: () => {
        // The delegate comes first: if it throws, the call below isn't reached, and the failure
        // step isn't called either, since `runForOwner` calls success outside its try block. A
        // like that existed already ends here as well.
        delegate.postInteractorSuccessDidAddPostLike(this, id, request);
        void DependencyManager.instance.shouldRateApp();
      },
      failure: (error) => delegate.postInteractorFailureDidAddPostLike(this, error, id, request),
    });
  }

  shouldDeleteLikePost(request: PostModels.Like): void {
    const { delegate } = this;
    const { uuid: id, type } = request.feed;
    if (!id || !type) return;
    // The type has to be there, but only the id goes to the worker; the user comes from the
    // request.
    runForOwner(request, () => this.worker.deletePostLike(id, request), {
      will: () => delegate.postInteractorWillDeletePostLike(this, id, request),
      success: () => delegate.postInteractorSuccessDidDeletePostLike(this, id, request),
      failure: (error) => delegate.postInteractorFailureDidDeletePostLike(this, error, id, request),
    });
  }

  shouldDeletePost(request: PostModels.Delete): void {
    const { delegate } = this;
    runForOwner(request, () => this.worker.deletePost(request), {
      will: () => delegate.postInteractorWillDeletePost?.(this, request),
      success: () => delegate.postInteractorSuccessDidDeletePost?.(this, request),
      failure: (error) => delegate.postInteractorFailureDidDeletePost?.(this, error, request),
    });
  }
}

export namespace PostInteractor {
  // The details are spread after the interactor, so a `Step<[id: string]>` is called as
  // `(interactor, id)`.
  type Step<Details extends unknown[]> = (interactor: PostInteractor, ...details: Details) => void;

  /** The owner hears of likes always, of the rest if it cares to. */
  export interface Delegate {
    postInteractorWillFetchPost?: Step<[request: PostModels.Fetch]>;
    postInteractorSuccessDidFetchPost?: Step<[feed: Feed, request: PostModels.Fetch]>;
    postInteractorFailureDidFetchPost?: Step<[error: OperationError, request: PostModels.Fetch]>;

    postInteractorWillAddPostLike: Step<[id: string, request: PostModels.Like]>;
    postInteractorSuccessDidAddPostLike: Step<[id: string, request: PostModels.Like]>;
    postInteractorFailureDidAddPostLike: Step<
      [error: OperationError, id: string, request: PostModels.Like]
    >;

    postInteractorWillDeletePostLike: Step<[id: string, request: PostModels.Like]>;
    postInteractorSuccessDidDeletePostLike: Step<[id: string, request: PostModels.Like]>;
    postInteractorFailureDidDeletePostLike: Step<
      [error: OperationError, id: string, request: PostModels.Like]
    >;

    postInteractorWillDeletePost?: Step<[request: PostModels.Delete]>;
    postInteractorSuccessDidDeletePost?: Step<[request: PostModels.Delete]>;
    postInteractorFailureDidDeletePost?: Step<[error: OperationError, request: PostModels.Delete]>;
  }
}
