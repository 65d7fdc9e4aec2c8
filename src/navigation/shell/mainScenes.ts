import { LeaderboardScene } from '@/scenes/achievements/LeaderboardScene/LeaderboardScene';
import { MyBadgesScene } from '@/scenes/achievements/MyBadgesScene/MyBadgesScene';
import { MyExperiencesScene } from '@/scenes/achievements/MyExperiencesScene/MyExperiencesScene';
import { AddCatchScene } from '@/scenes/catches/AddCatchScene/AddCatchScene';
import { CatchDetailsScene } from '@/scenes/catches/CatchDetailsScene/CatchDetailsScene';
import { CatchesScene } from '@/scenes/catches/CatchesScene/CatchesScene';
import { EditCatchScene } from '@/scenes/catches/EditCatchScene/EditCatchScene';
import { MyCatchesScene } from '@/scenes/catches/MyCatchesScene/MyCatchesScene';
import { AddReviewScene } from '@/scenes/discussion/AddReviewScene/AddReviewScene';
import { CommentsScene } from '@/scenes/discussion/CommentsScene/CommentsScene';
import { LikesScene } from '@/scenes/discussion/LikesScene/LikesScene';
import { ReportEntityScene } from '@/scenes/discussion/ReportEntityScene/ReportEntityScene';
import { ReviewsScene } from '@/scenes/discussion/ReviewsScene/ReviewsScene';
import { BestCatchesScene } from '@/scenes/feed/BestCatchesScene/BestCatchesScene';
import { AddFishingSpotScene } from '@/scenes/fishingSpots/AddFishingSpotScene/AddFishingSpotScene';
import { EditFishingSpotScene } from '@/scenes/fishingSpots/EditFishingSpotScene/EditFishingSpotScene';
import { FishingSpotDetailsScene } from '@/scenes/fishingSpots/FishingSpotDetailsScene/FishingSpotDetailsScene';
import { FishingSpotsScene } from '@/scenes/fishingSpots/FishingSpotsScene/FishingSpotsScene';
import { MyFishingSpotsScene } from '@/scenes/fishingSpots/MyFishingSpotsScene/MyFishingSpotsScene';
import { FilterFishingWatersScene } from '@/scenes/fishingWaters/FilterFishingWatersScene/FilterFishingWatersScene';
import { FishingWaterContactsScene } from '@/scenes/fishingWaters/FishingWaterContactsScene/FishingWaterContactsScene';
import { FishingWaterDetailsScene } from '@/scenes/fishingWaters/FishingWaterDetailsScene/FishingWaterDetailsScene';
import { FishingWaterInactivePeriodsScene } from '@/scenes/fishingWaters/FishingWaterInactivePeriodsScene/FishingWaterInactivePeriodsScene';
import { FishingWaterRegulationsScene } from '@/scenes/fishingWaters/FishingWaterRegulationsScene/FishingWaterRegulationsScene';
import { FishingWaterScheduleScene } from '@/scenes/fishingWaters/FishingWaterScheduleScene/FishingWaterScheduleScene';
import { FishingWaterServicesScene } from '@/scenes/fishingWaters/FishingWaterServicesScene/FishingWaterServicesScene';
import { FishingWaterSpeciesScene } from '@/scenes/fishingWaters/FishingWaterSpeciesScene/FishingWaterSpeciesScene';
import { SearchFishingWatersScene } from '@/scenes/fishingWaters/SearchFishingWatersScene/SearchFishingWatersScene';
import { SortFishingWatersScene } from '@/scenes/fishingWaters/SortFishingWatersScene/SortFishingWatersScene';
import { FishingWaterMapScene } from '@/scenes/maps/FishingWaterMapScene/FishingWaterMapScene';
import { FishingWatersMapScene } from '@/scenes/maps/FishingWatersMapScene/FishingWatersMapScene';
import { LocationMapScene } from '@/scenes/maps/LocationMapScene/LocationMapScene';
import { BlockedUsersScene } from '@/scenes/people/BlockedUsersScene/BlockedUsersScene';
import { FollowersScene } from '@/scenes/people/FollowersScene/FollowersScene';
import { FollowingScene } from '@/scenes/people/FollowingScene/FollowingScene';
import { SearchUsersScene } from '@/scenes/people/SearchUsersScene/SearchUsersScene';
import { GalleryImageScene } from '@/scenes/photos/GalleryImageScene/GalleryImageScene';
import { AddPostScene } from '@/scenes/posts/AddPostScene/AddPostScene';
import { EditPostScene } from '@/scenes/posts/EditPostScene/EditPostScene';
import { MyPostsScene } from '@/scenes/posts/MyPostsScene/MyPostsScene';
import { PostDetailsScene } from '@/scenes/posts/PostDetailsScene/PostDetailsScene';
import { PostsScene } from '@/scenes/posts/PostsScene/PostsScene';
import { EditProfileScene } from '@/scenes/profiles/EditProfileScene/EditProfileScene';
import { UserProfileScene } from '@/scenes/profiles/UserProfileScene/UserProfileScene';
import { ChooseCountiesScene } from '@/scenes/selection/ChooseCountiesScene/ChooseCountiesScene';
import { ChooseFishingWaterScene } from '@/scenes/selection/ChooseFishingWaterScene/ChooseFishingWaterScene';
import { ChooseLocationScene } from '@/scenes/selection/ChooseLocationScene/ChooseLocationScene';
import { ChooseSpeciesScene } from '@/scenes/selection/ChooseSpeciesScene/ChooseSpeciesScene';
import { PushNotificationSettingsScene } from '@/scenes/settings/PushNotificationSettingsScene/PushNotificationSettingsScene';
import { UserSettingsScene } from '@/scenes/settings/UserSettingsScene/UserSettingsScene';
import { MainScene } from './main/MainScene';
import { scene, type Scene } from './Scene';

/** Everything that a signed-in user can open; the tabs stand in the main scene. */
export const mainScenes: Scene[] = [
  scene(MainScene),
  scene(FollowersScene),
  scene(FollowingScene),
  scene(EditProfileScene),
  scene(EditFishingSpotScene),
  scene(EditPostScene),
  scene(EditCatchScene),
  scene(MyPostsScene),
  scene(MyCatchesScene),
  scene(UserProfileScene),
  scene(PostsScene),
  scene(CatchesScene),
  scene(GalleryImageScene, { presentation: 'fullScreenModal' }),
  scene(FishingWaterDetailsScene),
  scene(ReportEntityScene),
  scene(FishingWaterScheduleScene),
  scene(FishingWaterContactsScene),
  scene(FishingWaterRegulationsScene),
  scene(FishingWaterServicesScene),
  scene(FishingWaterSpeciesScene),
  scene(FishingWaterInactivePeriodsScene),
  scene(FishingWaterMapScene, { hasMap: true }),
  scene(FishingWatersMapScene, { hasMap: true }),
  scene(CommentsScene),
  scene(SortFishingWatersScene),
  scene(FilterFishingWatersScene),
  scene(SearchFishingWatersScene),
  scene(AddCatchScene),
  scene(AddFishingSpotScene),
  scene(AddPostScene),
  scene(ChooseSpeciesScene),
  scene(ChooseCountiesScene),
  scene(ChooseFishingWaterScene),
  scene(ChooseLocationScene, { hasMap: true }),
  scene(PostDetailsScene),
  scene(AddReviewScene),
  scene(ReviewsScene),
  scene(CatchDetailsScene),
  scene(BlockedUsersScene),
  scene(LeaderboardScene),
  scene(MyBadgesScene),
  scene(UserSettingsScene),
  scene(PushNotificationSettingsScene),
  scene(LikesScene),
  scene(MyFishingSpotsScene),
  scene(FishingSpotsScene),
  scene(FishingSpotDetailsScene),
  scene(MyExperiencesScene),
  scene(LocationMapScene, { hasMap: true }),
  scene(SearchUsersScene),
  scene(BestCatchesScene),
];
