import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { FishingWatersFilter } from '@/core/FishingWatersFilter';
import type { FishingWatersSort } from '@/core/FishingWatersSort';
import { generateUuid } from '@/core/helpers/identifiers';
import { Lifetime } from '@/core/Lifetime';
import { SceneTag } from '@/core/SceneTag';
import type { County } from '@/data/models/County';
import { Feed } from '@/data/models/Feed';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Image } from '@/data/models/Image';
import type { Location } from '@/data/models/Location';
import type { Report } from '@/data/models/Report';
import { Review } from '@/data/models/Review';
import type { Species } from '@/data/models/Species';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { isPageAddress, isSystemAddress } from '@/platform/links/addresses';
import { isInAppBrowserAvailable, openInAppBrowser } from '@/platform/links/browser';
import { openDirections } from '@/platform/links/directions';
import { canOpenLink, openAppSettings, openLink } from '@/platform/links/links';
import { composeMail } from '@/platform/links/mail';
import { shareLink } from '@/platform/links/shareLinks';
import { pickPhotos, takePhoto } from '@/platform/photos/photoPicker';
import type { PickedPhoto } from '@/platform/photos/photoPicker.types';
import { pickedImages } from './pickedImages';
import { Reply } from './Reply';
import type { ChosenPlace, RouteParameters } from './RouteParameters';
import type { NavigationHandle } from './SceneProps';
import { Share } from './Share';

/** A link is on its way, and with it the sheet that passes it on. */
let isSharing = false;

/** Opens screens, and whatever of the phone the user needs beside them. */
export class NavigationManager {
  /** Ends when the screen closes. */
  readonly lifetime = new Lifetime();
  /** Done once all photos that were picked are there: reading them can take a while. */
  picking = Promise.resolve();

  constructor(private readonly navigation?: NavigationHandle) {}

  /** Whether another screen lies above the asking one already. */
  isCovered(): boolean {
    return this.navigation?.isCovered() ?? false;
  }

  // Back

  navigateBack() {
    this.navigation?.goBack();
  }

  navigateToRoot() {
    this.navigation?.popToTop();
  }

  // Sign-in and onboarding

  navigateToLogin() {
    this.navigation?.navigate(SceneTag.LoginScene);
  }

  navigateToRegister() {
    this.navigation?.navigate(SceneTag.RegisterScene);
  }

  navigateToForgotPassword() {
    this.navigation?.navigate(SceneTag.ForgotPasswordScene);
  }

  navigateToOnboardingNotificationPermissions() {
    this.navigation?.push(SceneTag.OnboardingNotificationPermissionsScene);
  }

  navigateToOnboardingLocationPermissions() {
    this.navigation?.push(SceneTag.OnboardingLocationPermissionsScene);
  }

  // What may be of several kinds

  /** The page of a catch or post, if it is known. */
  navigateToFeed({ uuid, type }: Pick<Feed, 'uuid' | 'type'> = {}) {
    if (!uuid || !type) return;
    if (type === Feed.Type.catch) this.navigateToCatchDetails(uuid);
    else this.navigateToPostDetails({ postId: uuid, type });
  }

  /** Comments lie above their item, so that going back leads to it. */
  navigateToDiscussion(feed: Pick<Feed, 'uuid' | 'type'> = {}) {
    this.navigateToFeed(feed);
    if (feed.uuid) this.navigateToComments({ id: feed.uuid, type: feed.type });
  }

  /** The page of what a review is about, if it is known. */
  navigateToReviewed({ fishingSpot, fishingWater }: Review = new Review()) {
    if (fishingSpot?.uuid) this.navigateToFishingSpotDetails(fishingSpot.uuid);
    else if (!fishingSpot && fishingWater?.uuid)
      this.navigateToFishingWaterDetails(fishingWater.uuid);
  }

  // Catches

  navigateToCatchDetails(catchId: string) {
    this.navigation?.push(SceneTag.CatchDetailsScene, { catchId });
  }

  navigateToAddCatch(isPersonalRecord?: boolean) {
    this.navigation?.push(SceneTag.AddCatchScene, { isPersonalRecord });
  }

  navigateToEditCatch(catchId: string) {
    this.navigation?.push(SceneTag.EditCatchScene, { catchId });
  }

  navigateToCatches(shown: RouteParameters[SceneTag.CatchesScene]) {
    this.navigation?.push(SceneTag.CatchesScene, shown);
  }

  navigateToMyCatches(showPersonalRecords?: boolean) {
    this.navigation?.push(SceneTag.MyCatchesScene, { showPersonalRecords });
  }

  navigateToBestCatches() {
    this.navigation?.push(SceneTag.BestCatchesScene);
  }

  // Posts

  navigateToPostDetails(post: RouteParameters[SceneTag.PostDetailsScene]) {
    this.navigation?.push(SceneTag.PostDetailsScene, post);
  }

  navigateToAddPost() {
    this.navigation?.push(SceneTag.AddPostScene);
  }

  navigateToEditPost(post: RouteParameters[SceneTag.EditPostScene]) {
    this.navigation?.push(SceneTag.EditPostScene, post);
  }

  navigateToPosts(owner: RouteParameters[SceneTag.PostsScene]) {
    this.navigation?.push(SceneTag.PostsScene, owner);
  }

  navigateToMyPosts() {
    this.navigation?.push(SceneTag.MyPostsScene);
  }

  // Fishing spots

  navigateToFishingSpotDetails(fishingSpotId: string) {
    this.navigation?.push(SceneTag.FishingSpotDetailsScene, { fishingSpotId });
  }

  navigateToAddFishingSpot() {
    this.navigation?.push(SceneTag.AddFishingSpotScene);
  }

  navigateToEditFishingSpot(fishingSpotId: string) {
    this.navigation?.push(SceneTag.EditFishingSpotScene, { fishingSpotId });
  }

  navigateToFishingSpots(owner: RouteParameters[SceneTag.FishingSpotsScene]) {
    this.navigation?.push(SceneTag.FishingSpotsScene, owner);
  }

  navigateToMyFishingSpots() {
    this.navigation?.push(SceneTag.MyFishingSpotsScene);
  }

  // Fishing waters

  navigateToFishingWaterDetails(fishingWaterId: string) {
    this.navigation?.push(SceneTag.FishingWaterDetailsScene, { fishingWaterId });
  }

  navigateToFishingWaterSpecies(fishingWaterId: string) {
    this.navigation?.push(SceneTag.FishingWaterSpeciesScene, { fishingWaterId });
  }

  navigateToFishingWaterServices(fishingWaterId: string) {
    this.navigation?.push(SceneTag.FishingWaterServicesScene, { fishingWaterId });
  }

  navigateToFishingWaterContacts(fishingWaterId: string) {
    this.navigation?.push(SceneTag.FishingWaterContactsScene, { fishingWaterId });
  }

  navigateToFishingWaterRegulations(fishingWaterId: string) {
    this.navigation?.push(SceneTag.FishingWaterRegulationsScene, { fishingWaterId });
  }

  navigateToFishingWaterSchedule(fishingWaterId: string) {
    this.navigation?.push(SceneTag.FishingWaterScheduleScene, { fishingWaterId });
  }

  navigateToFishingWaterInactivePeriods(fishingWaterId: string) {
    this.navigation?.push(SceneTag.FishingWaterInactivePeriodsScene, { fishingWaterId });
  }

  navigateToSearchFishingWaters() {
    this.navigation?.push(SceneTag.SearchFishingWatersScene);
  }

  navigateToFilterFishingWaters(
    type: FishingWatersFilter,
    onChoose: (type: FishingWatersFilter) => void,
  ) {
    const reply = new Reply(this.lifetime, onChoose);
    this.navigation?.push(SceneTag.FilterFishingWatersScene, { type, reply });
  }

  navigateToSortFishingWaters(
    type: FishingWatersSort,
    onChoose: (type: FishingWatersSort) => void,
  ) {
    const reply = new Reply(this.lifetime, onChoose);
    this.navigation?.push(SceneTag.SortFishingWatersScene, { type, reply });
  }

  // Maps

  navigateToFishingWatersMap(shown: RouteParameters[SceneTag.FishingWatersMapScene]) {
    this.navigation?.push(SceneTag.FishingWatersMapScene, shown);
  }

  navigateToFishingWaterMap(shown: RouteParameters[SceneTag.FishingWaterMapScene]) {
    this.navigation?.push(SceneTag.FishingWaterMapScene, shown);
  }

  navigateToLocationMap(location: Location) {
    this.navigation?.push(SceneTag.LocationMapScene, { location });
  }

  // Choices

  navigateToChooseSpecies(
    question: Question<SceneTag.ChooseSpeciesScene>,
    onChoose: (species: Species[]) => void,
  ) {
    const reply = new Reply(this.lifetime, onChoose);
    this.navigation?.push(SceneTag.ChooseSpeciesScene, { ...question, reply });
  }

  navigateToChooseCounties(
    question: Question<SceneTag.ChooseCountiesScene>,
    onChoose: (counties: County[]) => void,
  ) {
    const reply = new Reply(this.lifetime, onChoose);
    this.navigation?.push(SceneTag.ChooseCountiesScene, { ...question, reply });
  }

  navigateToChooseFishingWater(
    question: Question<SceneTag.ChooseFishingWaterScene>,
    onChoose: (waters: FishingWater[]) => void,
  ) {
    const reply = new Reply(this.lifetime, onChoose);
    this.navigation?.push(SceneTag.ChooseFishingWaterScene, { ...question, reply });
  }

  navigateToChooseLocation(
    question: Question<SceneTag.ChooseLocationScene>,
    onChoose: (place: ChosenPlace) => void,
  ) {
    const reply = new Reply(this.lifetime, onChoose);
    this.navigation?.push(SceneTag.ChooseLocationScene, { ...question, reply });
  }

  // What users say

  navigateToComments(feed: RouteParameters[SceneTag.CommentsScene]) {
    this.navigation?.push(SceneTag.CommentsScene, feed);
  }

  navigateToLikes(feed: RouteParameters[SceneTag.LikesScene]) {
    this.navigation?.push(SceneTag.LikesScene, feed);
  }

  navigateToReviews(reviewed: RouteParameters[SceneTag.ReviewsScene]) {
    this.navigation?.push(SceneTag.ReviewsScene, reviewed);
  }

  navigateToAddReview(reviewed: RouteParameters[SceneTag.AddReviewScene]) {
    this.navigation?.push(SceneTag.AddReviewScene, reviewed);
  }

  navigateToReportEntity(entity: Report.Entity) {
    this.navigation?.push(SceneTag.ReportEntityScene, { entity });
  }

  navigateToGalleryImage(shown: RouteParameters[SceneTag.GalleryImageScene]) {
    this.navigation?.navigate(SceneTag.GalleryImageScene, shown);
  }

  // People

  navigateToUserDetails(userId: string) {
    this.navigation?.push(SceneTag.UserProfileScene, { userId });
  }

  navigateToEditProfile() {
    this.navigation?.push(SceneTag.EditProfileScene);
  }

  navigateToFollowing(id: string) {
    this.navigation?.push(SceneTag.FollowingScene, { id });
  }

  navigateToFollowers(owner: RouteParameters[SceneTag.FollowersScene]) {
    this.navigation?.push(SceneTag.FollowersScene, owner);
  }

  navigateToBlockedUsers() {
    this.navigation?.push(SceneTag.BlockedUsersScene);
  }

  navigateToSearchUsers() {
    this.navigation?.push(SceneTag.SearchUsersScene);
  }

  navigateToLeaderboard() {
    this.navigation?.push(SceneTag.LeaderboardScene);
  }

  navigateToMyBadges() {
    this.navigation?.push(SceneTag.MyBadgesScene);
  }

  navigateToMyExperiences() {
    this.navigation?.push(SceneTag.MyExperiencesScene);
  }

  // Settings

  navigateToUserSettings() {
    this.navigation?.push(SceneTag.UserSettingsScene);
  }

  navigateToPushNotificationSettings() {
    this.navigation?.push(SceneTag.PushNotificationSettingsScene);
  }

  // Beside the app

  /** Pages open in the app; calls and mails go to the system, and nothing else opens. */
  openUrl(url: string) {
    handOver(async () => {
      const isInApp = isPageAddress(url) && (await isInAppBrowserAvailable().catch(() => false));
      if (isInApp) await openInAppBrowser(url);
      else this.openUrlExternally(url);
    });
  }

  openUrlExternally(url: string) {
    handOver(async () => {
      if (!isPageAddress(url) && !isSystemAddress(url)) return;
      if (await canOpenLink(url)) await openLink(url);
    });
  }

  openSettings() {
    handOver(openAppSettings);
  }

  share({ referrerId, entityId, type, title, message, imageUrl }: Share) {
    if (isSharing) return;
    isSharing = true;
    const data: Record<string, string> = {};
    if (referrerId) data[Share.Key.referrerId] = referrerId;
    if (entityId) data[Share.Key.entityId] = entityId;
    if (type) data[Share.Key.shareType] = type;
    handOver(() =>
      shareLink({
        id: generateUuid(),
        title: title ?? null,
        message: message ?? null,
        imageUrl: imageUrl ?? null,
        feature: type ?? null,
        data,
      }).finally(() => {
        isSharing = false;
      }),
    );
  }

  email(subject: string, cancelLabel: string, recipient: string) {
    handOver(() => composeMail({ recipient, subject, cancelLabel }));
  }

  navigateToMapDirections({ latitude, longitude }: Location) {
    handOver(() => openDirections(`${latitude},${longitude}`));
  }

  // Photos. Nothing is answered when the user turns back.

  navigateToPhotoLibrary(selectionLimit: number, onPick: OnPick, onFail: OnFail) {
    const { quality } = ApplicationLimits.PhotoLibraryImage;
    const title = ApplicationLocalization.instance.choosePhotoLibraryTitle;
    const photos = pickPhotos({ limit: selectionLimit, quality, title });
    this.awaitPhotos(answer(photos, selectionLimit, onPick, onFail));
  }

  navigateToCamera(facing: 'back' | 'front', onPick: OnPick, onFail: OnFail) {
    const { quality } = ApplicationLimits.CameraImage;
    const title = ApplicationLocalization.instance.choosePhotoLibraryTitle;
    this.awaitPhotos(answer(takePhoto({ facing, quality, title }), 1, onPick, onFail));
  }

  /** They arrive also when the screen has closed meanwhile: it may be saving what they belong to. */
  private awaitPhotos(photos: Promise<void>) {
    this.picking = this.picking.then(() => photos);
  }
}

/** What the screen is opened with, without the way back. */
type Question<Tag extends keyof RouteParameters> = Omit<RouteParameters[Tag], 'reply'>;

type OnPick = (images: Image[]) => void;
/** The phone has no room for them, or keeps them in a cloud that it can't reach. */
type OnFail = () => void;

async function answer(
  picking: Promise<PickedPhoto[] | null>,
  limit: number,
  onPick: OnPick,
  onFail: OnFail,
) {
  const photos = await picking.catch(onFail);
  if (photos) onPick(pickedImages(photos, limit));
}

/** Turning back counts as a failure there, so nothing is said about either. */
function handOver(opening: () => Promise<void>) {
  opening().catch(() => {});
}
