/*
 * Turns comments into cell models and makes the model of the input field. Comments go through a
 * `RemarkPresenter` that is told which model class to use and the avatar's dimension; the input
 * gets the avatar of the signed-in user.
 */
import { fill } from '@/core/helpers/fill';
import type { Comment } from '@/data/models/Comment';
import { User } from '@/data/models/User';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CommentCell } from '../comments/CommentCell';
import { CommentInputView } from '../comments/CommentInputView';
import { RemarkPresenter } from './RemarkPresenter';
import { UserPresenter } from './UserPresenter';

export class CommentPresenter {
  private readonly userPresenter = new UserPresenter();
  private readonly remarks = new RemarkPresenter(
    CommentCell.Model,
    ComponentsStyle.instance.commentView().avatarDimension,
  );

  cellModel(comment: Comment): CommentCell.Model {
    return this.remarks.model(comment);
  }

  /** Where the signed-in user writes a comment. */
  inputModel(settings: Partial<CommentInputView.Model>): CommentInputView.Model {
    const { avatarDimension } = ComponentsStyle.instance.commentInputView();
    // The current user is read at each call, so a model made after a change of user gets the new
    // one.
    const avatar = this.userPresenter.avatarImageViewModel(avatarDimension, User.currentUser);
    return fill(new CommentInputView.Model(avatar), settings);
  }
}
