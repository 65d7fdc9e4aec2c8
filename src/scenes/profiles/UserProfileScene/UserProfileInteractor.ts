import { once } from '@/core/helpers/once';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { OwnerType } from '@/core/OwnerType';
import { Report } from '@/data/models/Report';
import { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Relation } from '@/scenes/shared/details/Relation';
import { reportChoice, shareChoice } from '@/scenes/shared/menus/choices';
import type { Choice } from '@/ui/shared/alerts/showSheet';
import { ProfileInteractor } from '../shared/ProfileInteractor';
import type { StripName } from '../shared/strips';
import { UserProfileLocalization } from './UserProfileLocalization';
import type { UserProfilePresenter } from './UserProfilePresenter';
import { UserProfileWorker } from './UserProfileWorker';

const { ButtonName } = AnalyticsEvent;
const { unfollowQuestion, blockQuestion, unblockQuestion } = UserProfileLocalization;

const FEED_BUTTONS: Partial<Record<StripName, AnalyticsEvent.ButtonName>> = {
  personalRecords: ButtonName.cellPersonalRecordDetails,
  catches: ButtonName.cellCatchDetails,
  userPosts: ButtonName.cellPostDetails,
};

export class UserProfileInteractor extends ProfileInteractor<UserProfilePresenter> {
  protected override readonly screenName = AnalyticsEvent.ScreenName.userProfile;
  protected override readonly entityType = AnalyticsEvent.Entity.Type.user;
  private readonly worker = new UserProfileWorker(this.id);
  private readonly fetchUser = once(() => this.worker.fetchUser());
  private readonly following = new Relation(
    this.router,
    {
      name: `follow ${this.id}`,
      fetchExists: () => this.worker.fetchIsFollowed(),
      begin: () => this.worker.follow(),
      end: () => this.worker.unfollow(),
      endQuestion: unfollowQuestion,
    },
    () => this.presentAgain(),
  );
  private readonly blocking = new Relation(
    this.router,
    {
      name: `block ${this.id}`,
      fetchExists: () => this.worker.fetchIsBlocked(),
      begin: () => this.worker.block(this.entity ?? new User()),
      end: () => this.worker.unblock(this.entity ?? new User()),
      beginQuestion: blockQuestion,
      endQuestion: unblockQuestion,
    },
    () => this.presentAgain(),
  );

  protected override async load() {
    const { fetchUser, following, blocking } = this;
    const [user] = await Promise.all([fetchUser(), following.find(), blocking.find()]);
    return user;
  }

  protected override observe(onChange: (user: User) => void) {
    return this.worker.observeUser(onChange);
  }

  protected override present(user: User) {
    const { strips, following, blocking, isDescriptionUnfolded } = this;
    if (blocking.exists) this.presenter.presentBlocked(user, blocking);
    else this.presenter.present(user, strips, following, isDescriptionUnfolded);
  }

  // What is tapped

  protected override openList(strip: StripName, userId: string) {
    const { router } = this;
    const owner = { id: userId, type: OwnerType.user };
    switch (strip) {
      case 'personalRecords':
        return router.navigateToCatches({ ...owner, showPersonalRecords: true });
      case 'catches':
        return router.navigateToCatches(owner);
      case 'userPosts':
        return router.navigateToPosts(owner);
      case 'fishingSpots':
        return router.navigateToFishingSpots(owner);
    }
  }

  override shouldOpenFeed(strip: StripName, id: string) {
    super.shouldOpenFeed(strip, id);
    const button = FEED_BUTTONS[strip];
    if (button) this.trackPress(button);
  }

  shouldFollow() {
    this.following.shouldChange();
    this.trackPress(ButtonName.actionFollow);
  }

  shouldBlock() {
    this.blocking.shouldChange();
  }

  protected override moreChoices(user: User): Choice[] {
    const { blockTitle, unblockTitle } = ApplicationLocalization.instance;
    return [
      {
        title: this.blocking.exists ? unblockTitle : blockTitle,
        onPress: () => this.shouldBlock(),
      },
      reportChoice(this.router, user, Report.Reason.Type.user),
      shareChoice(this.router, () => this.presenter.share(user)),
    ];
  }
}
