/*
 * Presents a user wherever one shows: name, initials, avatar, cover, list row and share link. The
 * other presenters rely on it for the author of their entities, so its answers for a missing user
 * reach cards, comments and reviews alike. Such a user has a ghost name, no initials and
 * placeholder pictures. The avatar model gathers most of this in one place, and the row is built
 * around it.
 */
import { fill } from '@/core/helpers/fill';
import type { Image } from '@/data/models/Image';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { User } from '@/data/models/User';
import { ImageService } from '@/data/services/images/ImageService';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Share } from '@/navigation/Share';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { UserCell } from '../rows/UserCell';
import { newShare } from './newShare';
import { avatarPlaceholder, photoPlaceholder } from './placeholders';
import { StoredImages } from './StoredImages';

/** Pictures are passed apart from their user, so that a form can show newly picked ones. */
export class UserPresenter {
  /**
   * Avatars and covers lie in the same folder; two finders are kept because their chains end on
   * different placeholders.
   */
  private readonly avatars = new StoredImages(ImageService.Folder.users, avatarPlaceholder);
  private readonly covers = new StoredImages(ImageService.Folder.users, photoPlaceholder);

  /** Who has left the app is a ghost. */
  name(user: User | undefined): string | undefined {
    if (!user) return ApplicationLocalization.instance.ghostFishermanName;
    // An empty join is falsy and gives way to the user name. With neither, the result is
    // undefined, not an empty string, and share() relies on that to leave out the title.
    return namesOf(user).join(' ') || user.username || undefined;
  }

  initials(user: User | undefined): string | undefined {
    if (!user) return undefined;
    const names = namesOf(user);
    // The user name counts only when both names are missing: "ana", "pop" and the user name "x"
    // give "AP", not "APX". With nothing at all the letters join to an empty string, which becomes
    // undefined.
    const letters = (names.length > 0 ? names : [user.username ?? '']).map(firstLetter);
    return letters.join('') || undefined;
  }

  avatarImage(
    user: User | undefined,
    image: Image | undefined,
    withOriginal?: boolean,
  ): FallbackImage {
    // Without a user even a passed image is ignored.
    if (!user) return new FallbackImage(avatarPlaceholder, []);
    return this.avatars.image(user, image, StoredImages.small, withOriginal);
  }

  coverImage(
    user: User | undefined,
    image: Image | undefined,
    withOriginal?: boolean,
  ): FallbackImage {
    if (!user) return new FallbackImage(photoPlaceholder, []);
    return this.covers.image(user, image, StoredImages.large, withOriginal);
  }

  galleryImage(user: User | undefined, image: Image | undefined): FallbackImage {
    // Needs no check for a missing user: no address can be built without one, so the chain is left
    // with the placeholder.
    return this.covers.image(user, image, StoredImages.gallery);
  }

  avatarImageViewModel(
    dimension: ComponentsStyle.AvatarImageView.Dimension,
    user: User | undefined,
    withOriginal?: boolean,
  ): AvatarImageView.Model {
    const image = this.avatarImage(user, user?.avatarImage, withOriginal);
    const level = User.currentLevel(user);
    // Initials are set only for a user without a picture. One who has no name either gets an empty
    // string, which keeps "no picture" apart from the undefined of a user who has one.
    return fill(new AvatarImageView.Model(dimension, image), {
      name: this.name(user),
      levelImage: level?.image,
      initials: user && !user.avatarImage ? (this.initials(user) ?? '') : undefined,
    });
  }

  /** As somebody's row begins in every list. */
  cellModel(user: User): UserCell.Model {
    const { avatarDimension } = ComponentsStyle.instance.userCell();
    const avatar = this.avatarImageViewModel(avatarDimension, user);
    // One's own row is disabled.
    return fill(new UserCell.Model(avatar), {
      id: user.uuid,
      name: this.name(user),
      username: user.username,
      isDisabled: isCurrentUser(user),
    });
  }

  share(user: User): Share {
    const texts = ApplicationLocalization.instance;
    const name = this.name(user);
    const words = isCurrentUser(user)
      ? { title: texts.shareMyProfileTitle, message: texts.shareMyProfileMessage }
      : {
          title: name && texts.shareUserProfileTitle(name),
          message: texts.shareUserProfileMessage,
        };
    // The link shows the avatar, not the cover, and has no image when the user has no avatar.
    const imageUrl = this.avatars.previewUrl(user, user.avatarImage);
    return newShare(user, { type: Share.Type.userProfile, ...words, imageUrl });
  }
}

function namesOf({ firstName, lastName }: User): string[] {
  // An empty array vanishes in flatMap, so missing and empty names both drop out. Otherwise the
  // last name "pop" alone would be joined with a space in front.
  return [firstName, lastName].flatMap((name) => name || []);
}

/** By code point: no letter is cut in two. */
function firstLetter(text: string): string {
  // An empty text has no first letter and stays empty. Upper case may be longer than the letter it
  // came from: "ß" becomes "SS".
  return (Array.from(text)[0] ?? '').toLocaleUpperCase();
}
