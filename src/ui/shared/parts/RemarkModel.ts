import { CellModel } from '@/ui/kit/base/CellModel';
import type { AvatarImageView } from '@/ui/kit/images/AvatarImageView';

/** What somebody said about something: a comment or a review. */
export abstract class RemarkModel<Cell = { reload(): void }> extends CellModel<Cell> {
  id?: string;
  /** The author's. */
  name?: string;
  /** Nobody's profile, or one's own. */
  isAuthorDisabled = false;
  text?: string;
  timeAgo?: string;
  isMoreLoading = false;

  constructor(public avatar: AvatarImageView.Model) {
    super();
  }
}
