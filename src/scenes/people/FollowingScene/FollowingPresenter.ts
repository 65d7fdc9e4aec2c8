import { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { redraw } from '@/ui/kit/base/redraw';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import type { UserCell } from '@/ui/shared/rows/UserCell';
import type { WaterNameCell } from '@/ui/shared/rows/WaterNameCell';
import { FollowingLocalization } from './FollowingLocalization';
import { FollowingModels } from './FollowingModels';

const { TabActionType } = FollowingModels;

export class FollowingPresenter extends ListPresenter<
  FollowingModels.Followed,
  UserCell.Model | WaterNameCell.Model,
  FollowingModels.Model
> {
  private readonly userPresenter = new UserPresenter();
  private readonly waterPresenter = new FishingWaterPresenter();

  private get isShowingUsers() {
    return this.model.tabView.selectedAction === TabActionType.users;
  }

  protected override get noMoreItemsText() {
    const { noMoreUsersText, noMoreFishingWatersText } = FollowingLocalization.instance;
    return this.isShowingUsers ? noMoreUsersText : noMoreFishingWatersText;
  }

  get noItemsText() {
    const { noUsersText, noFishingWatersText } = FollowingLocalization.instance;
    return this.isShowingUsers ? noUsersText : noFishingWatersText;
  }

  protected override newCell(followed: FollowingModels.Followed) {
    return followed instanceof User
      ? this.userPresenter.cellModel(followed)
      : this.waterPresenter.nameModel(followed);
  }

  presentCounts({ followingCount, fishingWaterFollowingCount }: User) {
    const titles = FollowingModels.tabs(followingCount, fishingWaterFollowingCount);
    redraw(this.model.tabView, { titles });
  }
}
