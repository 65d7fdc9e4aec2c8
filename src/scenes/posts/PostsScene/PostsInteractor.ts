import { OwnerType } from '@/core/OwnerType';
import type { SceneTag } from '@/core/SceneTag';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { CardListInteractor } from '@/scenes/shared/cards/CardListInteractor';
import type { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import { userPosts, waterPosts } from '@/scenes/shared/cards/postSources';

export class PostsInteractor extends CardListInteractor {
  constructor(
    private readonly owner: RouteParameters[SceneTag.PostsScene],
    presenter: CardListPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const { id, type } = this.owner;
    return [this.holdCards(type === OwnerType.user ? userPosts(id) : waterPosts(id))] as const;
  }
}
