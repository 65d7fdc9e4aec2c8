import type { TextStyle } from 'react-native';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Image } from '@/data/models/Image';
import type { User } from '@/data/models/User';
import { localizedTimeAgo } from '@/localization/localizedTimeAgo';
import type { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import type { CardModel } from '../cards/CardModel';
import { ExpandableText } from '../cards/ExpandableText';
import { ImageSliderView } from '../cards/ImageSliderView';
import { UserLocationView } from '../cards/UserLocationView';
import { PhotosPresenter } from './PhotosPresenter';
import { UserPresenter } from './UserPresenter';

interface Entity {
  uuid?: string;
  createdAt?: Date;
  description?: string;
  fishingWater?: FishingWater;
  user?: User;
  images: Image[];
}

interface DescriptionLimits {
  maximumDescription: number;
  trimDescription: number;
}

/** Fills what the cards of catches, posts and fishing spots have in common. */
export abstract class CardPresenter<Item extends Entity> extends PhotosPresenter<Item> {
  protected readonly userPresenter = new UserPresenter();
  protected abstract readonly descriptionStyle: TextStyle;
  protected readonly descriptionLimits: DescriptionLimits =
    ApplicationLimits.CharacterCount.CatchDetails;

  /** The picture and the name at the head of the card. */
  protected abstract headline(item: Item): { avatar: AvatarImageView.Model; name?: string };

  protected fillCard(
    card: CardModel,
    item: Item,
    showMore: boolean,
    showFullDescription: boolean | undefined,
    selectedImage = 0,
  ): void {
    card.id = item.uuid;
    card.user = this.userLocationViewModel(item, showMore);
    card.showDescription = Boolean(item.description);
    card.description = this.descriptionModel(item.description, showFullDescription);
    card.images = this.imageSliderViewModel(this.images(item, true), selectedImage);
  }

  userLocationViewModel(item: Item, showMore: boolean): UserLocationView.Model {
    const { avatar, name } = this.headline(item);
    return Object.assign(new UserLocationView.Model(avatar), {
      name,
      showLocation: item.fishingWater !== undefined,
      location: item.fishingWater?.name,
      timeAgo: localizedTimeAgo(item.createdAt),
      showMore,
    });
  }

  /** Until the user unfolds it, only a long description is folded. */
  descriptionModel(
    description: string | undefined,
    showFullDescription?: boolean,
  ): ExpandableText.Model {
    const { maximumDescription, trimDescription } = this.descriptionLimits;
    const isShort = (description?.length ?? 0) <= maximumDescription;
    return Object.assign(new ExpandableText.Model(), {
      text: new AttributedText(description, this.descriptionStyle),
      maximumCharacterCount: maximumDescription,
      trimCharacterCount: trimDescription,
      showFullText: showFullDescription ?? isShort,
    });
  }

  imageSliderViewModel(
    images: FallbackImage[],
    selectedIndex: number,
  ): ImageSliderView.Model | undefined {
    return images.length > 0 ? new ImageSliderView.Model(images, selectedIndex) : undefined;
  }
}
