import { DependencyManager } from '@/core/managers/DependencyManager';
import type { OperationError } from '@/core/OperationError';
import type { Feed } from '@/data/models/Feed';
import type { CatchModels } from './CatchModels';
import { CatchWorker } from './CatchWorker';
import { runForOwner } from './runForOwner';

/** Fetches, likes and deletes catches for a screen, which keeps the state. */
export class CatchInteractor {
  private readonly worker = new CatchWorker();

  constructor(private readonly delegate: CatchInteractor.Delegate) {}

  shouldFetchCatch(request: CatchModels.Fetch): void {
    const { delegate } = this;
    runForOwner(request, () => this.worker.fetchCatch(request), {
      will: () => delegate.catchInteractorWillFetchCatch?.(this, request),
      success: (feed) => delegate.catchInteractorSuccessDidFetchCatch?.(this, feed, request),
      failure: (error) => delegate.catchInteractorFailureDidFetchCatch?.(this, error, request),
    });
  }

  shouldAddLikeCatch(request: CatchModels.Like): void {
    const { delegate } = this;
    const id = request.feed.uuid;
    if (!id) return;
    runForOwner(request, () => this.worker.addCatchLike(id, request), {
      will: () => delegate.catchInteractorWillAddCatchLike(this, id, request),
      success: () => {
        delegate.catchInteractorSuccessDidAddCatchLike(this, id, request);
        void DependencyManager.instance.shouldRateApp();
      },
      failure: (error) => delegate.catchInteractorFailureDidAddCatchLike(this, error, id, request),
    });
  }

  shouldDeleteLikeCatch(request: CatchModels.Like): void {
    const { delegate } = this;
    const id = request.feed.uuid;
    if (!id) return;
    runForOwner(request, () => this.worker.deleteCatchLike(id, request), {
      will: () => delegate.catchInteractorWillDeleteCatchLike(this, id, request),
      success: () => delegate.catchInteractorSuccessDidDeleteCatchLike(this, id, request),
      failure: (error) =>
        delegate.catchInteractorFailureDidDeleteCatchLike(this, error, id, request),
    });
  }

  shouldDeleteCatch(request: CatchModels.Delete): void {
    const { delegate } = this;
    runForOwner(request, () => this.worker.deleteCatch(request), {
      will: () => delegate.catchInteractorWillDeleteCatch?.(this, request),
      success: () => delegate.catchInteractorSuccessDidDeleteCatch?.(this, request),
      failure: (error) => delegate.catchInteractorFailureDidDeleteCatch?.(this, error, request),
    });
  }
}

export namespace CatchInteractor {
  type Step<Details extends unknown[]> = (interactor: CatchInteractor, ...details: Details) => void;

  /** The owner hears of likes always, of the rest if it cares to. */
  export interface Delegate {
    catchInteractorWillFetchCatch?: Step<[request: CatchModels.Fetch]>;
    catchInteractorSuccessDidFetchCatch?: Step<[feed: Feed, request: CatchModels.Fetch]>;
    catchInteractorFailureDidFetchCatch?: Step<[error: OperationError, request: CatchModels.Fetch]>;

    catchInteractorWillAddCatchLike: Step<[id: string, request: CatchModels.Like]>;
    catchInteractorSuccessDidAddCatchLike: Step<[id: string, request: CatchModels.Like]>;
    catchInteractorFailureDidAddCatchLike: Step<
      [error: OperationError, id: string, request: CatchModels.Like]
    >;

    catchInteractorWillDeleteCatchLike: Step<[id: string, request: CatchModels.Like]>;
    catchInteractorSuccessDidDeleteCatchLike: Step<[id: string, request: CatchModels.Like]>;
    catchInteractorFailureDidDeleteCatchLike: Step<
      [error: OperationError, id: string, request: CatchModels.Like]
    >;

    catchInteractorWillDeleteCatch?: Step<[request: CatchModels.Delete]>;
    catchInteractorSuccessDidDeleteCatch?: Step<[request: CatchModels.Delete]>;
    catchInteractorFailureDidDeleteCatch?: Step<
      [error: OperationError, request: CatchModels.Delete]
    >;
  }
}
