/*
 * Runs the list of the signed-in user's own spots, with the choices of an owner in each spot's
 * menu. `OwnItems` makes those choices and is given this interactor as the owner, whose two
 * methods show a deletion in the list: one marks the spot busy, the other takes it out.
 */
import type { FishingSpot } from '@/data/models/FishingSpot';
import { User } from '@/data/models/User';
import { OwnItems } from '@/scenes/shared/menus/OwnItems';
import { userSpots } from '@/scenes/shared/spots/spotSources';
import { FishingSpotListInteractor } from '../shared/list/FishingSpotListInteractor';
import { ownFishingSpots } from './ownFishingSpots';

export class MyFishingSpotsInteractor
  extends FishingSpotListInteractor
  implements OwnItems.Owner<FishingSpot>
{
  private readonly ownItems = new OwnItems(this.router, ownFishingSpots, this);

  protected override newSource() {
    return userSpots(User.currentUser?.uuid ?? '');
  }

  protected override moreChoices(spot: FishingSpot) {
    return this.ownItems.choices(spot);
  }

  /**
   * The busy state goes through the presenter into the spot's cell, where a spinner replaces the
   * dots; `false` brings them back.
   */
  ownItemIsBeingDeleted(spot: FishingSpot, isDeleting: boolean) {
    this.presenter.presentBusy(spot, isDeleting);
  }

  ownItemWasDeleted(spot: FishingSpot) {
    this.shownList.remove(spot);
  }
}
