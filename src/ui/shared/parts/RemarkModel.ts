import { copyFields } from '@/core/helpers/copyFields';
import type { AvatarImageView } from '@/ui/kit/images/AvatarImageView';

/** What somebody said about something: a comment or a review. */
export abstract class RemarkModel {
  id?: string;
  /** The author's. */
  name?: string;
  text?: string;
  timeAgo?: string;
  isContainerDisabled = true;
  isNameDisabled = false;
  isMoreLoading = false;
  isMoreDisabled = false;
  showMore = true;
  abstract viewInterface?: unknown;

  constructor(public avatar: AvatarImageView.Model) {}

  updateWith(other: this | undefined): void {
    if (!other) return;
    const { avatar, viewInterface } = this;
    avatar.updateWith(other.avatar);
    copyFields(this, other, { avatar, viewInterface });
  }
}
