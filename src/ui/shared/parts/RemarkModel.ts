import { CellModel } from '@/ui/kit/base/CellModel';
import type { AvatarImageView } from '@/ui/kit/images/AvatarImageView';

/** What somebody said about something: a comment or a review. */
export abstract class RemarkModel<Cell = { reload(): void }> extends CellModel<Cell> {
  readonly id?: string;
  /** The author's. */
  readonly name?: string;
  /** Nobody's profile, or one's own. */
  readonly isAuthorDisabled: boolean = false;
  readonly text?: string;
  readonly timeAgo?: string;
  readonly isMoreLoading: boolean = false;

  constructor(readonly avatar: AvatarImageView.Model) {
    super();
  }
}
