import type { FishingWatersFilter } from '@/core/FishingWatersFilter';
import type { FishingWatersSort } from '@/core/FishingWatersSort';
import type { OwnerType } from '@/core/OwnerType';
import type { SceneTag } from '@/core/SceneTag';
import type { SelectionType } from '@/core/SelectionType';
import type { Feed } from '@/data/models/Feed';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import type { Report } from '@/data/models/Report';
import type { Review } from '@/data/models/Review';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';

/** What screens are opened with. Those that aren't named here need nothing. */
export interface RouteParameters {
  // Catches
  [SceneTag.CatchDetailsScene]: { catchId: string };
  [SceneTag.AddCatchScene]: { isPersonalRecord?: boolean };
  [SceneTag.EditCatchScene]: { catchId: string };
  [SceneTag.CatchesScene]: Owner & { showPersonalRecords?: boolean };
  [SceneTag.MyCatchesScene]: { showPersonalRecords?: boolean };

  // Posts
  [SceneTag.PostDetailsScene]: Post;
  [SceneTag.EditPostScene]: Post;
  [SceneTag.PostsScene]: Owner;

  // Fishing spots
  [SceneTag.FishingSpotDetailsScene]: { fishingSpotId: string };
  [SceneTag.EditFishingSpotScene]: { fishingSpotId: string };
  [SceneTag.FishingSpotsScene]: Owner;

  // Fishing waters
  [SceneTag.FishingWaterDetailsScene]: FishingWater;
  [SceneTag.FishingWaterSpeciesScene]: FishingWater;
  [SceneTag.FishingWaterServicesScene]: FishingWater;
  [SceneTag.FishingWaterContactsScene]: FishingWater;
  [SceneTag.FishingWaterRegulationsScene]: FishingWater;
  [SceneTag.FishingWaterScheduleScene]: FishingWater;
  [SceneTag.FishingWaterInactivePeriodsScene]: FishingWater;
  [SceneTag.FilterFishingWatersScene]: { type: FishingWatersFilter };
  [SceneTag.SortFishingWatersScene]: { type: FishingWatersSort };

  // Maps
  [SceneTag.FishingWatersMapScene]: { isPrivate: boolean; selectedCountyId?: string };
  [SceneTag.FishingWaterMapScene]: FishingWater & ShownOnMap;
  [SceneTag.LocationMapScene]: { location: Location };

  // Choices
  [SceneTag.ChooseSpeciesScene]: Selection;
  [SceneTag.ChooseCountiesScene]: Selection;
  [SceneTag.ChooseFishingWaterScene]: Selection & { location?: Location };
  [SceneTag.ChooseLocationScene]: Asked & {
    /** Null when an unknown water was chosen. */
    fishingWaterId?: string | null;
    location?: Location;
    region?: Region;
  };

  // What users say
  [SceneTag.CommentsScene]: FeedItem;
  [SceneTag.LikesScene]: FeedItem;
  [SceneTag.ReviewsScene]: Reviewed;
  [SceneTag.AddReviewScene]: Reviewed;
  [SceneTag.ReportEntityScene]: { entity: Report.Entity };
  [SceneTag.GalleryImageScene]: { images: FallbackImage[]; selectedIndex: number };

  // People
  [SceneTag.UserProfileScene]: { userId: string };
  [SceneTag.FollowersScene]: Owner;
  [SceneTag.FollowingScene]: { id: string };
}

interface Owner {
  id: string;
  type: OwnerType;
}

interface Post {
  postId: string;
  type: Feed.Type | undefined;
}

interface FeedItem {
  type: Feed.Type | undefined;
  id: string;
}

interface Reviewed {
  type: Review.Type;
  id: string;
}

interface FishingWater {
  fishingWaterId: string;
}

interface ShownOnMap {
  showCatches?: boolean;
  showFishingSpots?: boolean;
  /** What is selected at first. */
  catchId?: string;
  fishingSpotId?: string;
}

interface Asked {
  /** Of the screen that waits for the answer. */
  askerId: string;
}

interface Selection extends Asked {
  selectionType: SelectionType;
  selectedId?: string;
  selectedIds: string[];
}
