import type { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { ListTexts } from '@/scenes/shared/list/listTexts';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import type { UserCell } from '@/ui/shared/rows/UserCell';

export class PeoplePresenter extends ListPresenter<User, UserCell.Model> {
  protected override readonly noMoreItemsText: string;
  private readonly userPresenter = new UserPresenter();

  constructor(model: ListPresenter.Model<User>, { noMoreItemsText }: ListTexts) {
    super(model);
    this.noMoreItemsText = noMoreItemsText;
  }

  protected override newCell(user: User) {
    return this.userPresenter.cellModel(user);
  }
}
