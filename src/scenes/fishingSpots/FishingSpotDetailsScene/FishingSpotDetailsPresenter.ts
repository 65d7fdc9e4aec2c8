/*
 * Turns a fishing spot, along with what is known of its water on the map, into the rows of its
 * details page. `present` builds all rows anew on each call; the author and directions rows come
 * out undefined when the spot lacks the data or the viewer may not see it, and the scene then
 * leaves them out. Gallery images and share content come from the same spot presenter that builds
 * the card.
 */
import { fill } from '@/core/helpers/fill';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { Share } from '@/navigation/Share';
import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import { placeRow } from '@/scenes/shared/details/placeRow';
import { reviewRows } from '@/scenes/shared/details/ReviewRows';
import type { WaterOnMap } from '@/scenes/shared/details/WaterOnMap';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { CardState } from '@/ui/shared/cards/CardStates';
import type { FishingSpotCell } from '@/ui/shared/cards/FishingSpotCell';
import { FishingSpotPresenter } from '@/ui/shared/presenters/FishingSpotPresenter';
import { ReviewPresenter } from '@/ui/shared/presenters/ReviewPresenter';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { FishingSpotDetailsLocalization } from './FishingSpotDetailsLocalization';
import type { FishingSpotDetailsModels } from './FishingSpotDetailsModels';
import { FishingSpotDetailsStyle } from './FishingSpotDetailsStyle';

const { addedFishingSpotText, readAllReviewsText } = FishingSpotDetailsLocalization.instance;

export class FishingSpotDetailsPresenter extends DetailsPresenter<FishingSpotDetailsModels.Rows> {
  /**
   * Kept as long as the presenter, so each newly built card gets the same state object.
   */
  private readonly cardState = new CardState();
  private readonly spotPresenter = new FishingSpotPresenter();
  private readonly userPresenter = new UserPresenter();
  private readonly reviewPresenter = new ReviewPresenter();

  present(spot: FishingSpot, water: WaterOnMap) {
    this.presentRows({
      card: this.card(spot),
      author: this.author(spot),
      map: placeRow(spot, water),
      mapDirections: this.mapDirections(spot),
      ...reviewRows(spot, this.reviewPresenter, readAllReviewsText),
    });
  }

  /** Its picture and name are those of the spot, whose page is open already. */
  private card(spot: FishingSpot): FishingSpotCell.Model {
    // Only the user part of the card is changed: its name is disabled and its more button hidden.
    // The rest stays as the spot presenter made it.
    const card = this.spotPresenter.cellModel(spot, this.cardState);
    return fill(card, { user: fill(card.user, { isNameDisabled: true, showMore: false }) });
  }

  private mapDirections(spot: FishingSpot): TextDisclosureCell.Model | undefined {
    // Both conditions count: without a location there is nowhere to lead to, and a location the
    // viewer may not see must not be given away by offering directions.
    if (!spot.location || !canSeeLocation(spot)) return undefined;
    return new TextDisclosureCell.Model(ApplicationLocalization.instance.mapDirectionsTitle, 0);
  }

  /** One's own name leads nowhere. */
  private author({ user, fishingWater }: FishingSpot): AttributedText[] | undefined {
    // No sentence for a spot without a user, nor for one at a private water. A spot without any
    // water still gets one, as `fishingWater?.isPrivate` is then undefined.
    if (!user || fishingWater?.isPrivate) return undefined;
    const { textStyle, nameStyle } = FishingSpotDetailsStyle.instance.author;
    const name = new AttributedText(this.userPresenter.name(user), nameStyle);
    name.isTappable = !isCurrentUser(user);
    // Three pieces, so that the name can have its own style and be tapped by itself. The space
    // belongs to the first piece: with the text "Added by" and the name "Anna", they read "Added
    // by Anna." together.
    return [
      new AttributedText(`${addedFishingSpotText} `, textStyle),
      name,
      new AttributedText('.', textStyle),
    ];
  }

  galleryImages(spot: FishingSpot): FallbackImage[] {
    return this.spotPresenter.galleryImages(spot);
  }

  share(spot: FishingSpot): Share {
    return this.spotPresenter.share(spot);
  }
}
