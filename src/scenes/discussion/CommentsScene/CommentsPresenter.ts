import type { Comment } from '@/data/models/Comment';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { CommentCell } from '@/ui/shared/comments/CommentCell';
import type { CommentInputView } from '@/ui/shared/comments/CommentInputView';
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
    return Object.assign(this.commentPresenter.cellModel(comment), { isMoreLoading });
  }

  presentText(text: string) {
    this.changeInput({ text });
  }

  presentSending(isSending: boolean) {
    this.changeInput({ isSending });
  }

  private changeInput(changes: Partial<CommentInputView.Model>) {
    const { input } = this.model;
    Object.assign(input, changes);
    input.viewInterface?.reload();
  }

  presentNewestComment() {
    this.model.listView.viewInterface?.scrollToTop();
  }
}
