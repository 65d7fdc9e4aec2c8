import type { Comment } from '@/data/models/Comment';
import type { CommentCell } from '@/ui/shared/comments/CommentCell';
import type { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import { CommentPresenter } from '@/ui/shared/presenters/CommentPresenter';
import { RemarksPresenter } from '../shared/RemarksPresenter';
import { CommentsLocalization } from './CommentsLocalization';
import type { CommentsModels } from './CommentsModels';

export class CommentsPresenter extends RemarksPresenter<Comment, CommentCell.Model> {
  protected override readonly noMoreItemsText = CommentsLocalization.instance.noMoreItemsText;
  private readonly commentPresenter = new CommentPresenter();

  constructor(protected override readonly model: CommentsModels.Model) {
    super(model);
  }

  protected override newCell(comment: Comment) {
    return this.markDeletion(comment, this.commentPresenter.cellModel(comment));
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
