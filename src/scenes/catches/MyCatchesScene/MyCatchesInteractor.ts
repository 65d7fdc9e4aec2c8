import type { SceneRouter } from '@/navigation/SceneRouter';
import type { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import { userCatches } from '@/scenes/shared/cards/catchSources';
import { OwnCardsInteractor } from '@/scenes/shared/cards/OwnCardsInteractor';

export class MyCatchesInteractor extends OwnCardsInteractor {
  constructor(
    private readonly showPersonalRecords: boolean | undefined,
    presenter: CardListPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const { userId, showPersonalRecords } = this;
    return [this.holdCards(userCatches({ userId, showPersonalRecords }))] as const;
  }
}
