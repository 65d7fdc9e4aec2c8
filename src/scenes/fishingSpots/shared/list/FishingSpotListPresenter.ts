/*
 * Makes the cell of each fishing spot in a list, with its thumbnail, its name, its id for taps and
 * whether something is being done with it. The text for the end of the list is handed in, so lists
 * with different words can share this presenter.
 */
import { fill } from '@/core/helpers/fill';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { ListTexts } from '@/scenes/shared/list/listTexts';
import { FishingSpotPresenter } from '@/ui/shared/presenters/FishingSpotPresenter';
import { FishingSpotsItemCell } from './FishingSpotsItemCell';

export class FishingSpotListPresenter extends ListPresenter<
  FishingSpot,
  FishingSpotsItemCell.Model
> {
  protected override readonly noMoreItemsText: string;
  private readonly spotPresenter = new FishingSpotPresenter();

  constructor(model: ListPresenter.Model<FishingSpot>, { noMoreItemsText }: ListTexts) {
    super(model);
    this.noMoreItemsText = noMoreItemsText;
  }

  /**
   * The busy state is copied into the cell as it is now, so a change shows only once the cell is
   * made anew.
   */
  protected override newCell(spot: FishingSpot): FishingSpotsItemCell.Model {
    const { uuid, name } = spot;
    return fill(new FishingSpotsItemCell.Model(this.spotPresenter.thumbnail(spot)), {
      id: uuid,
      name,
      isMoreLoading: this.isBusy(spot),
    });
  }
}
