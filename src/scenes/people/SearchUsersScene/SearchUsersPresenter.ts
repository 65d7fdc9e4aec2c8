import { fill } from '@/core/helpers/fill';
import type { User } from '@/data/models/User';
import { SearchPresenter } from '@/scenes/shared/search/SearchPresenter';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import type { UserCell } from '@/ui/shared/rows/UserCell';
import { SearchUsersLocalization } from './SearchUsersLocalization';

export class SearchUsersPresenter extends SearchPresenter<User, UserCell.Model> {
  protected override readonly noMoreItemsText = SearchUsersLocalization.instance.noMoreItemsText;
  private readonly userPresenter = new UserPresenter();

  protected override newCell(user: User) {
    const { searchedText } = this;
    return fill(this.userPresenter.cellModel(user), { username: undefined, searchedText });
  }
}
