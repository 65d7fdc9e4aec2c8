import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PeoplePresenter } from '../shared/PeoplePresenter';

export class BlockedUsersPresenter extends PeoplePresenter {
  private readonly busyUsers = new Set<User>();

  protected override newCell(user: User) {
    return Object.assign(super.newCell(user), {
      buttonTitle: ApplicationLocalization.instance.unblockTitle,
      isButtonLoading: this.busyUsers.has(user),
    });
  }

  presentUnblocking(user: User, isUnblocking: boolean) {
    if (isUnblocking) this.busyUsers.add(user);
    else this.busyUsers.delete(user);
    this.presentUpdatedItems([user]);
  }
}
