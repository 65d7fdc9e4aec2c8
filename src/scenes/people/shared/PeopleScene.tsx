import type { SceneTag } from '@/core/SceneTag';
import type { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import type { ListTexts } from '@/scenes/shared/list/listTexts';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { UserCell } from '@/ui/shared/rows/UserCell';
import type { PeoplePresenter } from './PeoplePresenter';

/** A pushed screen that lists people, each of whom leads to their profile. */
export abstract class PeopleScene<Tag extends SceneTag>
  extends ListScene<Tag, User>
  implements UserCell.Delegate
{
  static readonly Model = ListPresenter.Model<User>;

  protected abstract readonly texts: ListTexts;
  protected abstract readonly presenter: PeoplePresenter;

  userCellOnPressContainer(_: UserCell, userId: string | undefined) {
    if (userId) this.router.navigateToUserProfile(userId);
  }

  protected override renderCell(user: User) {
    return (
      <UnderlinedRow>
        <UserCell model={this.presenter.cell(user)} delegate={this} />
      </UnderlinedRow>
    );
  }

  protected override renderEmptyState() {
    return <EmptyListText>{this.texts.noItemsText}</EmptyListText>;
  }
}
