import type { FishingWatersFilter } from '@/core/FishingWatersFilter';
import type { FishingWatersSort } from '@/core/FishingWatersSort';
import type { OwnerType } from '@/core/OwnerType';
import type { SceneTag } from '@/core/SceneTag';
import type { SelectionType } from '@/core/SelectionType';
import type { County } from '@/data/models/County';
import type { Feed } from '@/data/models/Feed';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import type { Report } from '@/data/models/Report';
import type { Review } from '@/data/models/Review';
import type { Species } from '@/data/models/Species';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import type { Reply } from './Reply';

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
  [SceneTag.FishingWaterDetailsScene]: Water;
  [SceneTag.FishingWaterSpeciesScene]: Water;
  [SceneTag.FishingWaterServicesScene]: Water;
  [SceneTag.FishingWaterContactsScene]: Water;
  [SceneTag.FishingWaterRegulationsScene]: Water;
  [SceneTag.FishingWaterScheduleScene]: Water;
  [SceneTag.FishingWaterInactivePeriodsScene]: Water;
  [SceneTag.FilterFishingWatersScene]: Option<FishingWatersFilter>;
  [SceneTag.SortFishingWatersScene]: Option<FishingWatersSort>;

  // Maps
  [SceneTag.FishingWatersMapScene]: { isPrivate: boolean; selectedCountyId?: string };
  [SceneTag.FishingWaterMapScene]: Water & ShownOnMap;
  [SceneTag.LocationMapScene]: { location: Location };

  // Choices
  [SceneTag.ChooseSpeciesScene]: Selection<Species>;
  [SceneTag.ChooseCountiesScene]: Selection<County>;
  [SceneTag.ChooseFishingWaterScene]: Selection<FishingWater> & { location?: Location };
  [SceneTag.ChooseLocationScene]: Asked<ChosenPlace> & {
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

interface Water {
  fishingWaterId: string;
}

interface ShownOnMap {
  showCatches?: boolean;
  showFishingSpots?: boolean;
  /** What is selected at first. */
  catchId?: string;
  fishingSpotId?: string;
}

interface Asked<Answer> {
  /** Absent when nobody waits for the answer: the screen was opened by its address. */
  reply?: Reply<Answer>;
}

interface Option<Type> extends Asked<Type> {
  type: Type;
}

/** Also of a single choice the answer is a list. */
export interface Selection<Item> extends Asked<Item[]> {
  selectionType: SelectionType;
  /** Whatever has no id isn't selected. */
  selectedIds: (string | undefined)[];
}

export interface ChosenPlace {
  location: Location;
  /** What the map showed around it. */
  region: Region;
  /** Absent when it is an unknown one. */
  fishingWater?: FishingWater;
}
