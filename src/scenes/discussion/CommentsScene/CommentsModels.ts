import { ApplicationLimits } from '@/core/ApplicationLimits';
import { fill } from '@/core/helpers/fill';
import type { Comment } from '@/data/models/Comment';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { CommentPresenter } from '@/ui/shared/presenters/CommentPresenter';
import { CommentsLocalization } from './CommentsLocalization';

export namespace CommentsModels {
  /** The newest comment stands at the bottom, next to the field for one's own. */
  export class Model {
    readonly listView = fill(new FlatListView.Model<Comment>(), {
      isInverted: true,
      keyboardDismissMode: 'interactive',
    });
    readonly input = new CommentPresenter().inputModel({
      placeholder: CommentsLocalization.instance.commentInputPlaceholder,
      autoCapitalize: 'sentences',
      autoCorrect: false,
      spellCheck: false,
      maxLength: ApplicationLimits.CharacterCount.Comment.text,
    });
  }
}
