import { fill } from '@/core/helpers/fill';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PeoplePresenter } from '@/scenes/shared/people/PeoplePresenter';

export class BlockedUsersPresenter extends PeoplePresenter {
  protected override newCell(user: User) {
    return fill(super.newCell(user), {
      buttonTitle: ApplicationLocalization.instance.unblockTitle,
      isButtonLoading: this.isBusy(user),
    });
  }
}
