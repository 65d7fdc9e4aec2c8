import type { Like } from '@/data/models/Like';
import { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import type { UserCell } from '@/ui/shared/rows/UserCell';
import { LikesLocalization } from './LikesLocalization';

export class LikesPresenter extends ListPresenter<Like, UserCell.Model> {
  protected override readonly noMoreItemsText = LikesLocalization.instance.noMoreItemsText;
  private readonly userPresenter = new UserPresenter();

  protected override newCell({ user = new User() }: Like) {
    return this.userPresenter.cellModel(user);
  }
}
