import { ApplicationLimits } from '@/core/ApplicationLimits';
import { once } from '@/core/helpers/once';
import { OperationError } from '@/core/OperationError';
import type { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { ListSource } from '@/scenes/shared/list/ListSource';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';
import type { FollowingModels } from './FollowingModels';
import type { FollowingPresenter } from './FollowingPresenter';
import { FollowingWorker } from './FollowingWorker';
import { pagesAfter } from './pagesAfter';

type Followed = FollowingModels.Followed;

export class FollowingInteractor extends ListInteractor<Followed, FollowingPresenter> {
  private readonly worker: FollowingWorker;

  constructor(userId: string, presenter: FollowingPresenter, router: SceneRouter) {
    super(presenter, router);
    this.worker = new FollowingWorker(userId);
  }

  protected override newLists() {
    return [
      this.holdFollowed(this.worker.followedUsers()),
      this.holdFollowed(this.worker.followedFishingWaters()),
    ] as const;
  }

  private holdFollowed(source: ListSource<Followed>) {
    const { following } = ApplicationLimits.PaginationLimit;
    return this.hold(pagesAfter(this.findUser, source), following);
  }

  /** Without the person there is nobody who follows. */
  private readonly findUser = once(async () => {
    try {
      const onChange = (user: User) => this.presenter.presentCounts(user);
      await this.worker.observeUser(onChange, this.lifetime);
    } catch (error) {
      // The list itself tells of a lost signal, and goes on with it.
      if (error !== OperationError.noInternetConnection) {
        showErrorAlert(this.router, OperationError.fromError(error));
      }
      throw error;
    }
  });
}
