import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { OwnerType } from '@/core/OwnerType';
import type { User } from '@/data/models/User';
import { DetailsInteractor } from '@/scenes/shared/details/DetailsInteractor';
import type { ProfilePresenter } from './ProfilePresenter';
import { newStrips, type StripName, type Strips } from './strips';

const { ButtonName } = AnalyticsEvent;

const SEE_ALL_BUTTONS: Record<StripName, AnalyticsEvent.ButtonName> = {
  personalRecords: ButtonName.cellSeeAllPersonalRecords,
  catches: ButtonName.cellSeeAllCatches,
  userPosts: ButtonName.cellSeeAllPosts,
  fishingSpots: ButtonName.cellSeeAllFishingSpots,
};

/** The logic of one's own profile and those of others. */
export abstract class ProfileInteractor<
  Presenter extends ProfilePresenter<ProfilePresenter.Rows> =
    ProfilePresenter<ProfilePresenter.Rows>,
> extends DetailsInteractor<User, Presenter> {
  protected strips: Strips | undefined;
  protected isDescriptionUnfolded = false;

  /** Where all items of a strip are listed. */
  protected abstract openList(strip: StripName, userId: string): void;
  /** Where a strip has places for what is missing. */
  shouldAddFeed?(strip: StripName): void;

  protected override show(user: User) {
    super.show(user);
    this.openStrips();
  }

  protected openStrips() {
    const userId = this.entity?.uuid;
    if (!userId || this.strips) return;
    this.strips = newStrips(userId, () => this.presentAgain(), this.lifetime);
    for (const strip of Object.values(this.strips)) {
      strip.fetchPage();
      strip.open();
    }
  }

  // What is tapped

  shouldFetchFeeds(strip: StripName) {
    this.strips?.[strip].fetchPage();
  }

  shouldOpenFeed(strip: StripName, id: string) {
    const { router, strips } = this;
    if (strip === 'fishingSpots') return router.navigateToFishingSpotDetails(id);
    if (strip !== 'userPosts') return router.navigateToCatchDetails(id);
    const post = strips?.userPosts.items.find(({ uuid }) => uuid === id);
    router.navigateToPostDetails({ postId: id, type: post?.type });
  }

  shouldOpenAllFeeds(strip: StripName) {
    if (!this.entity?.uuid) return;
    this.openList(strip, this.entity.uuid);
    this.trackPress(SEE_ALL_BUTTONS[strip]);
  }

  shouldOpenCount(button: ProfilePresenter.Count) {
    const userId = this.entity?.uuid;
    if (!userId) return;
    if (button === ButtonName.infoCatches) this.openList('catches', userId);
    else if (button === ButtonName.infoFollowing) this.router.navigateToFollowing(userId);
    else this.router.navigateToFollowers({ id: userId, type: OwnerType.user });
    this.trackPress(button);
  }

  shouldOpenImage(name: 'avatarImage' | 'coverImage') {
    const image = this.entity?.[name];
    if (!this.entity || !image) return;
    const images = [this.presenter.galleryImage(this.entity, image)];
    this.router.navigateToGalleryImage({ images, selectedIndex: 0 });
  }

  shouldUnfoldDescription() {
    this.isDescriptionUnfolded = true;
    this.presentAgain();
  }

  shouldShare(button = ButtonName.actionShare) {
    if (!this.entity) return;
    this.router.share(this.presenter.share(this.entity));
    this.trackPress(button);
  }
}
