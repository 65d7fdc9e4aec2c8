import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import type { Like } from '@/data/models/Like';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { LikesPresenter } from './LikesPresenter';
import { LikesWorker } from './LikesWorker';

export class LikesInteractor extends ListInteractor<Like, LikesPresenter> {
  private readonly worker = new LikesWorker();

  constructor(
    private readonly liked: RouteParameters[SceneTag.LikesScene],
    presenter: LikesPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const likes = this.worker.likesOf(this.liked);
    return [this.hold(likes, ApplicationLimits.PaginationLimit.likes)] as const;
  }

  /** Without a user there is nobody to show. */
  isHidden({ user }: Like): boolean {
    return !user;
  }
}
