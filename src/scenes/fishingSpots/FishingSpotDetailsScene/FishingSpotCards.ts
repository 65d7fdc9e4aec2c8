import type { FishingSpot } from '@/data/models/FishingSpot';
import type { Share } from '@/navigation/Share';
import { ShownCards } from '@/scenes/shared/cards/ShownCards';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import type { FishingSpotCell } from '@/ui/shared/cards/FishingSpotCell';
import { FishingSpotPresenter } from '@/ui/shared/presenters/FishingSpotPresenter';

/** The card at the head of a spot's page. */
export class FishingSpotCards extends ShownCards<FishingSpot, FishingSpotCell.Model> {
  private readonly presenter = new FishingSpotPresenter();

  /** Its picture and name are those of the spot, whose page is open already. */
  newCard(spot: FishingSpot): FishingSpotCell.Model {
    const { showFullDescription, selectedImage } = this.stateOf(spot);
    const card = this.presenter.cellModel(spot, false, showFullDescription, selectedImage);
    if (card.user) {
      card.user.isNameDisabled = true;
      card.user.avatar.isDisabled = true;
    }
    return card;
  }

  share(spot: FishingSpot): Share {
    return this.presenter.share(spot);
  }

  galleryImages(spot: FishingSpot): FallbackImage[] {
    return this.presenter.galleryImages(spot);
  }
}
