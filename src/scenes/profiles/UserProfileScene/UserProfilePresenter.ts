import { User } from '@/data/models/User';
import type { Relation } from '@/scenes/shared/details/Relation';
import { ProfilePresenter } from '../shared/ProfilePresenter';
import { type StripName, stripNames, type Strips } from '../shared/strips';
import { UserProfileLocalization } from './UserProfileLocalization';
import type { UserProfileModels } from './UserProfileModels';

/** As many show without going to the list of all. */
const SHOWN_AT_ONCE = 2;

export class UserProfilePresenter extends ProfilePresenter<UserProfileModels.Rows> {
  protected override readonly withOriginal = false;

  present(
    user: User,
    strips: Strips | undefined,
    following: Relation,
    isDescriptionUnfolded: boolean,
  ) {
    this.presentTitle(user);
    this.presentRows({
      header: this.header(user),
      counts: this.counts(user),
      follow: { isFollowed: following.exists, isLoading: following.isChanging },
      description: this.description(user, isDescriptionUnfolded),
      level: User.currentLevel(user),
      ...this.strips(user, strips),
    });
  }

  presentBlocked(user: User, blocking: Relation) {
    this.presentTitle(user);
    this.presentRows({
      header: this.header(user),
      unblock: { isLoading: blocking.isChanging },
    });
  }

  private strips(user: User, strips: Strips | undefined) {
    const names = stripNames.filter((name) => this.countOf(name, user) !== 0);
    return Object.fromEntries(names.map((name) => [name, this.fullStrip(name, user, strips)]));
  }

  private fullStrip(name: StripName, user: User, strips: Strips | undefined) {
    const hasMore = this.countOf(name, user) > SHOWN_AT_ONCE;
    const buttonTitle = hasMore ? UserProfileLocalization.instance[name] : undefined;
    return Object.assign(this.strip(name, user, strips), { buttonTitle });
  }
}
