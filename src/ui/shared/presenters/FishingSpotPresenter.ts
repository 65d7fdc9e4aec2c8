/*
 * Builds the card of a fishing spot and the link to share it. The spot's own name and picture take
 * the headline, where a feed card has its author's. The author matters here only for the wording
 * of a share, which differs between one's own spot and somebody else's. The photos are looked up
 * in the folder that the constructor hands to the base class.
 */
import { fill } from '@/core/helpers/fill';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { ImageService } from '@/data/services/images/ImageService';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ratingText } from '@/localization/ratingText';
import { Share } from '@/navigation/Share';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { FishingSpotCell } from '../cards/FishingSpotCell';
import type { UserLocationView } from '../cards/UserLocationView';
import { CardPresenter } from './CardPresenter';
import { newShare } from './newShare';
import { waterPlaceholder } from './placeholders';
import { StoredImages } from './StoredImages';

/** A square with soft corners: a place, not a face. */
const AVATAR_DIMENSION = new ComponentsStyle.AvatarImageView.Dimension(40, 8, 16, 16, 14);

export class FishingSpotPresenter extends CardPresenter<FishingSpot, FishingSpotCell.Model> {
  protected override readonly descriptionStyle =
    ComponentsStyle.instance.fishingSpotCell().descriptionStyle;

  constructor() {
    super(ImageService.Folder.fishingSpots);
  }

  protected override newCard(
    user: UserLocationView.Model,
    { rating, reviewCount }: FishingSpot,
  ): FishingSpotCell.Model {
    // A rating of 4 with 3 reviews reads "4.0 (3)", or "4,0 (3)" where the decimal sign is a
    // comma.
    const { ratingReviewCount } = ApplicationLocalization.instance;
    return fill(new FishingSpotCell.Model(user), {
      rating: ratingReviewCount(ratingText(rating), reviewCount.toLocaleString()),
      reviewCount,
    });
  }

  /**
   * Takes the first photo only. A spot without photos gets the water icon with nothing to fall
   * back on, since there is no copy to look for.
   */
  private avatarImage(spot: FishingSpot): FallbackImage {
    const [image] = spot.images;
    if (!image) return new FallbackImage(waterPlaceholder, []);
    // Tries the 200 copy, then the 400 one.
    return this.stored.image(spot, image, StoredImages.small);
  }

  protected override headline(spot: FishingSpot) {
    return {
      avatar: new AvatarImageView.Model(AVATAR_DIMENSION, this.avatarImage(spot)),
      name: spot.name,
    };
  }

  share(spot: FishingSpot): Share {
    const texts = ApplicationLocalization.instance;
    const author = this.userPresenter.name(spot.user);
    // The title stays undefined for an author with neither names nor a user name, so that no
    // sentence is built around a gap. The message needs no name and is set in both cases.
    const words = isCurrentUser(spot.user)
      ? {
          title: texts.shareMyFishingSpotDetailsTitle,
          message: texts.shareMyFishingSpotDetailsMessage,
        }
      : {
          title: author && texts.shareFishingSpotDetailsTitle(author),
          message: texts.shareFishingSpotDetailsMessage,
        };
    const imageUrl = this.previewUrl(spot);
    return newShare(spot, { type: Share.Type.fishingSpotDetails, ...words, imageUrl });
  }
}
