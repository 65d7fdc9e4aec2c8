import { fill } from '@/core/helpers/fill';
import { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { LeaderboardLocalization } from './LeaderboardLocalization';

export namespace LeaderboardModels {
  export class Model extends ListPresenter.Model<User> {
    /** The signed-in user's place stays in sight. */
    readonly ownRow = new UserPresenter().cellModel(User.currentUser ?? new User());
    readonly footerButton = fill(new PrimaryLargeButton.Model(), {
      title: LeaderboardLocalization.instance.footerButtonTitle,
    });
  }
}
