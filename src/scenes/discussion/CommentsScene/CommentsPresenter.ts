import { fill } from '@/core/helpers/fill';
import type { Comment } from '@/data/models/Comment';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { redraw } from '@/ui/kit/base/redraw';
import type { CommentCell } from '@/ui/shared/comments/CommentCell';
import { CommentPresenter } from '@/ui/shared/presenters/CommentPresenter';
import { CommentsLocalization } from './CommentsLocalization';
import type { CommentsModels } from './CommentsModels';

export class CommentsPresenter extends ListPresenter<
  Comment,
  CommentCell.Model,
  CommentsModels.Model
> {
  protected override readonly noMoreItemsText = CommentsLocalization.instance.noMoreItemsText;
  private readonly commentPresenter = new CommentPresenter();

  protected override newCell(comment: Comment) {
    const isMoreLoading = this.isBusy(comment);
    return fill(this.commentPresenter.cellModel(comment), { isMoreLoading });
  }

  presentText(text: string) {
    redraw(this.model.input, { text });
  }

  presentSending(isSending: boolean) {
    redraw(this.model.input, { isSending });
  }

  presentNewestComment() {
    this.model.listView.viewInterface?.scrollToTop();
  }
}
