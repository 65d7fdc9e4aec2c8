import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ProfileInteractor } from '../shared/ProfileInteractor';
import type { StripName } from '../shared/strips';
import type { MyProfilePresenter } from './MyProfilePresenter';
import { MyProfileWorker } from './MyProfileWorker';

const { ButtonName } = AnalyticsEvent;

/** Also keeps what the whole app knows of its user up to date. */
export class MyProfileInteractor extends ProfileInteractor<MyProfilePresenter> {
  protected override readonly screenName = AnalyticsEvent.ScreenName.myProfile;
  protected override readonly entityType = undefined;
  private readonly worker = new MyProfileWorker();
  private isShown = false;

  constructor(presenter: MyProfilePresenter, router: SceneRouter) {
    super(User.currentUser?.uuid ?? '', presenter, router);
  }

  protected override load() {
    return Promise.resolve(User.currentUser ?? new User());
  }

  protected override observe(onChange: (user: User) => void) {
    return this.worker.observeUser(this.id, (user) => {
      // Somebody who has logged out meanwhile stays so.
      if (!isCurrentUser(user)) return;
      User.currentUser = user;
      onChange(user);
    });
  }

  protected override present(user: User) {
    this.presenter.present(user, this.strips, this.isDescriptionUnfolded);
  }

  /** The user comes to the tab. */
  readonly shouldShowStrips = () => {
    this.isShown = true;
    this.openStrips();
  };

  /** They cost much, and on most days nobody looks at them. */
  protected override openStrips() {
    if (this.isShown) super.openStrips();
  }

  // What is tapped

  protected override openList(strip: StripName) {
    const { router } = this;
    switch (strip) {
      case 'personalRecords':
        return router.navigateToMyCatches(true);
      case 'catches':
        return router.navigateToMyCatches();
      case 'userPosts':
        return router.navigateToMyPosts();
      case 'fishingSpots':
        return router.navigateToMyFishingSpots();
    }
  }

  override shouldAddFeed(strip: StripName) {
    const { router } = this;
    switch (strip) {
      case 'personalRecords':
        router.navigateToAddCatch(true);
        return this.trackPress(ButtonName.cellAddPersonalRecord);
      case 'catches':
        router.navigateToAddCatch();
        return this.trackPress(ButtonName.cellAddCatch);
      case 'userPosts':
        router.navigateToAddPost();
        return this.trackPress(ButtonName.cellAddPost);
      case 'fishingSpots':
        router.navigateToAddFishingSpot();
        return this.trackPress(ButtonName.cellAddFishingSpot);
    }
  }

  shouldInvite() {
    this.shouldShare(ButtonName.actionInvite);
  }

  shouldEdit() {
    this.router.navigateToEditProfile();
    this.trackPress(ButtonName.actionEdit);
  }

  shouldOpenBadges(button: AnalyticsEvent.ButtonName) {
    this.router.navigateToMyBadges();
    this.trackPress(button);
  }

  shouldOpenSettings() {
    this.router.navigateToUserSettings();
    this.trackPress(ButtonName.navigationSettings);
  }
}
