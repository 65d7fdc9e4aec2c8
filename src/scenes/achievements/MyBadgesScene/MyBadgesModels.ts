import { fill } from '@/core/helpers/fill';
import { Experience } from '@/data/models/Experience';
import { Level } from '@/data/models/Level';
import { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { LevelPresenter } from '@/ui/shared/presenters/LevelPresenter';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { UserCell } from '@/ui/shared/rows/UserCell';
import { MyBadgesStyle } from './MyBadgesStyle';

const { Type } = Experience;
const texts = ApplicationLocalization.instance;

export namespace MyBadgesModels {
  /** As the signed-in user was when the screen opened. */
  export class Model {
    private readonly user = User.currentUser ?? new User();
    readonly userCell = userCell(this.user);
    readonly levelCell = new LevelPresenter().cardModel(this.user);
    readonly achievedLevels = new Set(Level.achievedLevels(User.pointCount(this.user)));
  }

  /** The ways to win points. */
  export const experienceTitles = [
    [Type.inviteUser, texts.experienceInviteFriendTitle],
    [Type.addCatch, texts.experienceAddCatchTitle],
    [Type.addFishingTrip, texts.experienceAddFishingTripTitle],
    [Type.addFishingSpot, texts.experienceAddFishingSpotTitle],
    [Type.addReview, texts.experienceAddReviewTitle],
    [Type.addPost, texts.experienceAddPostTitle],
  ] as const;
}

function userCell(user: User): UserCell.Model {
  const presenter = new UserPresenter();
  const avatar = presenter.avatarImageViewModel(MyBadgesStyle.instance.avatarDimension, user);
  return fill(new UserCell.Model(avatar), {
    name: presenter.name(user),
    points: texts.experiencePointCountTitle(User.pointCount(user).toLocaleString()),
  });
}
