import { fill } from '@/core/helpers/fill';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { redraw } from '@/ui/kit/base/redraw';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import type { UserCell } from '@/ui/shared/rows/UserCell';
import { LeaderboardLocalization } from './LeaderboardLocalization';
import type { LeaderboardModels } from './LeaderboardModels';

const { firstRankIcon, secondRankIcon, thirdRankIcon } = ApplicationStyle.images;
const MEDALS = [firstRankIcon, secondRankIcon, thirdRankIcon];

export class LeaderboardPresenter extends ListPresenter<
  User,
  UserCell.Model,
  LeaderboardModels.Model
> {
  protected override readonly noMoreItemsText = LeaderboardLocalization.instance.noMoreItemsText;
  private readonly userPresenter = new UserPresenter();

  constructor(model: LeaderboardModels.Model) {
    super(model);
    this.presentOwnRow([]);
  }

  protected override newCell(user: User) {
    return this.rankedCell(user, this.model.listView.displayedItems.indexOf(user));
  }

  /** The index is -1 for who isn't on the list. */
  private rankedCell(user: User, index: number): UserCell.Model {
    const points = User.pointCount(user).toLocaleString();
    return fill(this.userPresenter.cellModel(user), {
      username: undefined,
      points: ApplicationLocalization.instance.experiencePointCountTitle(points),
      rank: index < 0 ? undefined : (index + 1).toLocaleString(),
      rankImage: MEDALS[index],
    });
  }

  override presentList(list: HeldList<User>) {
    super.presentList(list);
    this.presentOwnRow(list.items);
  }

  /** Who hasn't come yet stands somewhere below all that have. */
  private presentOwnRow(users: readonly User[]) {
    const { ownRow } = this.model;
    const row = this.rankedCell(User.currentUser ?? new User(), users.findIndex(isCurrentUser));
    const { unknownRankTitle } = LeaderboardLocalization.instance;
    const rank = row.rank ?? (users.length > 0 ? unknownRankTitle(users.length) : undefined);
    ownRow.updateWith(fill(row, { rank }));
    redraw(ownRow);
  }
}
