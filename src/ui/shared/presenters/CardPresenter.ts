/*
 * Builds the card model for an item in a fixed order: the subclass's `headline` gives avatar and
 * name, these go into the user and location part, `newCard` makes the card around that, and the
 * shared fields are filled in last. Subclasses supply the headline, the card and the description
 * style. One `CardState` goes to the description, the slider and the card itself, so all three
 * start from the same state.
 */
import type { TextStyle } from 'react-native';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { fill } from '@/core/helpers/fill';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Image } from '@/data/models/Image';
import type { User } from '@/data/models/User';
import { localizedTimeAgo } from '@/localization/localizedTimeAgo';
import type { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import type { CardModel } from '../cards/CardModel';
import { CardState } from '../cards/CardStates';
import { ExpandableText } from '../cards/ExpandableText';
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

/** Fills what the cards of catches, posts and fishing spots have in common. */
export abstract class CardPresenter<
  Item extends Entity,
  Card extends CardModel<unknown>,
> extends PhotosPresenter<Item> {
  protected readonly userPresenter = new UserPresenter();
  /**
   * Subclass fields are set only after this class's constructor has run, so the style can't be
   * read there.
   */
  protected abstract readonly descriptionStyle: TextStyle;
  protected readonly descriptionLimits: ExpandableText.Limits =
    ApplicationLimits.CharacterCount.CatchDetails;

  protected abstract newCard(user: UserLocationView.Model, item: Item): Card;

  /** The picture and the name at the head of the card. */
  protected abstract headline(item: Item): { avatar: AvatarImageView.Model; name?: string };

  /**
   * The default is evaluated at each call, so cards without a given state don't share one.
   */
  cellModel(item: Item, state = new CardState()): Card {
    // Blank lines would only leave a gap.
    const description = item.description?.trim();
    // A description of `  Big pike ` becomes `Big pike`; one of spaces alone becomes an empty
    // string and, like a missing one, gives no description model.
    return fill(this.newCard(this.userLocationViewModel(item), item), {
      id: item.uuid,
      description: description ? this.descriptionModel(description, state) : undefined,
      images: this.sliderModel(item, state, true),
      state,
    });
  }

  private userLocationViewModel(item: Item): UserLocationView.Model {
    const { avatar, name } = this.headline(item);
    // Without a fishing water the location stays undefined.
    return fill(new UserLocationView.Model(avatar), {
      name,
      location: item.fishingWater?.name,
      timeAgo: localizedTimeAgo(item.createdAt),
    });
  }

  private descriptionModel(description: string, { showFullDescription }: CardState) {
    const { descriptionStyle, descriptionLimits } = this;
    return new ExpandableText.Model(
      description,
      descriptionStyle,
      descriptionLimits,
      showFullDescription,
    );
  }
}
