import type { Comment } from '@/data/models/Comment';
import type { LoadingButtonCell } from '@/ui/kit/buttons/LoadingButtonCell';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import type { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import { CommentPresenter } from '@/ui/shared/presenters/CommentPresenter';
import { CommentsLocalization } from './CommentsLocalization';

export namespace CommentsModels {
  /** The newest comment stands at the bottom, next to the field for one's own. */
  export class Model {
    readonly listView = Object.assign(new FlatListView.Model<Comment>(), {
      isInverted: true,
      keyboardDismissMode: 'interactive',
    } as const);
    readonly firstComment: LoadingButtonCell.Model;
    readonly input: CommentInputView.Model;

    constructor() {
      const presenter = new CommentPresenter();
      const { noCommentsText, commentInputPlaceholder } = CommentsLocalization.instance;
      this.firstComment = presenter.firstCommentModel(noCommentsText);
      this.input = presenter.inputModel({
        placeholder: commentInputPlaceholder,
        autoCapitalize: 'sentences',
        autoCorrect: false,
        spellCheck: false,
      });
    }
  }
}
