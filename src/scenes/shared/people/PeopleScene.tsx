import type { SceneTag } from '@/core/SceneTag';
import type { User } from '@/data/models/User';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import type { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { UserCell } from '@/ui/shared/rows/UserCell';

/** A pushed screen that lists people, or what they did. Each row leads to somebody's profile. */
export abstract class PeopleScene<
  Tag extends SceneTag,
  Item extends HeldList.Item = User,
  Model extends ListPresenter.Model<Item> = ListPresenter.Model<Item>,
> extends ListScene<Tag, Item, Model> {
  protected abstract readonly presenter: ListPresenter<Item, UserCell.Model>;
  /** Absent where a list without people needs no word. */
  protected readonly noItemsText?: string;

  /** The button at the end of a row, where there is one. */
  protected readonly onPressButton?: (userId: string) => void;

  private readonly openUser = (id: string) => this.router.navigateToUserProfile(id);

  protected override renderCell(item: Item) {
    return (
      <UnderlinedRow>
        <UserCell
          model={this.presenter.cell(item)}
          onPress={this.openUser}
          onPressButton={this.onPressButton}
        />
      </UnderlinedRow>
    );
  }

  protected override renderEmptyState() {
    return this.noItemsText === undefined ? null : (
      <EmptyListText>{this.noItemsText}</EmptyListText>
    );
  }
}
