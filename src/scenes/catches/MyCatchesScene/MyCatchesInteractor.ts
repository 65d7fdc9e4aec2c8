import { OwnCardsInteractor } from '@/scenes/shared/cards/OwnCardsInteractor';
import { userCatches } from '@/scenes/shared/cards/catchSources';
import type { MyCatchesPresenter } from './MyCatchesPresenter';
import type { MyCatchesRouter } from './MyCatchesRouter';

export class MyCatchesInteractor extends OwnCardsInteractor {
  constructor(
    private readonly showPersonalRecords: boolean | undefined,
    presenter: MyCatchesPresenter,
    router: MyCatchesRouter,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const { userId, showPersonalRecords } = this;
    return [this.holdCards(userCatches({ userId, showPersonalRecords }))] as const;
  }
}
