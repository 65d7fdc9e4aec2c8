/*
 * Runs a list of fishing spots from a single source, with a menu for each spot; the subclass
 * chooses both the source and the menu's choices. `newLists` holds the source with the page limit
 * for spots, and `shouldShowMore` looks up the tapped spot by its id and opens its choices in a
 * sheet.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { ListSource } from '@/scenes/shared/list/ListSource';
import { type Choice, showSheet } from '@/ui/shared/alerts/showSheet';
import type { FishingSpotListPresenter } from './FishingSpotListPresenter';

/** A list of fishing spots by their names. */
export abstract class FishingSpotListInteractor extends ListInteractor<
  FishingSpot,
  FishingSpotListPresenter
> {
  protected abstract newSource(): ListSource<FishingSpot>;
  /** Behind the three dots. */
  protected abstract moreChoices(spot: FishingSpot): Choice[];

  protected override newLists() {
    const { fishingSpots } = ApplicationLimits.PaginationLimit;
    return [this.hold(this.newSource(), fishingSpots)] as const;
  }

  /**
   * Cells know only the id, so the spot is looked up again here. If none is found, no sheet opens.
   */
  shouldShowMore(id: string | undefined) {
    const spot = this.find(id);
    if (spot) showSheet(this.router, this.moreChoices(spot));
  }
}
