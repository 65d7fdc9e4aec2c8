import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import type { User } from '@/data/models/User';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { PeoplePresenter } from '@/scenes/shared/people/PeoplePresenter';
import { FollowersWorker } from './FollowersWorker';

export class FollowersInteractor extends ListInteractor<User> {
  private readonly worker = new FollowersWorker();

  constructor(
    private readonly followed: RouteParameters[SceneTag.FollowersScene],
    presenter: PeoplePresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const followers = this.worker.followersOf(this.followed);
    return [this.hold(followers, ApplicationLimits.PaginationLimit.followers)] as const;
  }
}
