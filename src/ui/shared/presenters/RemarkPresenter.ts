/*
 * Fills the model of a comment or a review with what the two have in common. The caller passes the
 * model class and the avatar size once, and model() then creates an instance of that class for
 * each remark. What only one kind shows is added by the caller afterwards, as ReviewPresenter does
 * with the rating and photos.
 */
import { fill } from '@/core/helpers/fill';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import type { User } from '@/data/models/User';
import { localizedTimeAgo } from '@/localization/localizedTimeAgo';
import type { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import type { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import type { RemarkModel } from '../parts/RemarkModel';
import { UserPresenter } from './UserPresenter';

/** What comments and reviews show alike: who said it, what and when. */
export class RemarkPresenter<Model extends RemarkModel> {
  private readonly userPresenter = new UserPresenter();

  constructor(
    private readonly Model: new (avatar: AvatarImageView.Model) => Model,
    private readonly avatarDimension: ComponentsStyle.AvatarImageView.Dimension,
  ) {}

  model({ uuid, createdAt, text, user }: RemarkPresenter.Remark): Model {
    const avatar = this.userPresenter.avatarImageViewModel(this.avatarDimension, user);
    // The author is disabled when there is no user to open or when it is the current user. A
    // missing date gives no time text.
    return fill(new this.Model(avatar), {
      id: uuid,
      name: this.userPresenter.name(user),
      isAuthorDisabled: !user || isCurrentUser(user),
      text,
      timeAgo: localizedTimeAgo(createdAt),
    });
  }
}

export namespace RemarkPresenter {
  export interface Remark {
    uuid?: string;
    createdAt?: Date;
    text?: string;
    user?: User;
  }
}
