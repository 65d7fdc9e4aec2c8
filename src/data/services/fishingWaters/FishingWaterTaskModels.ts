import type { FishingWater } from '@/data/models/FishingWater';
import type { User } from '@/data/models/User';
import type { Sorting } from '@/platform/cloud/documents.types';

export namespace FishingWaterTaskModels {
  /** The answer of every operation that finds a single water. */
  export interface WaterResponse {
    fishingWater: FishingWater;
  }

  /** The answer of every operation that finds several. */
  export interface WatersResponse {
    fishingWaters: FishingWater[];
  }

  export namespace FetchFishingWater {
    export interface Request {
      id: string | undefined;
    }
  }

  export namespace FetchFishingWaters {
    export interface Request {
      order: Sorting;
      /** Absent for all counties. */
      countyId?: string;
      /** Absent for public and private waters. */
      isPrivate?: boolean;
    }
  }

  export namespace FetchFishingWatersByIds {
    export interface Request {
      ids: string[];
    }
  }

  export namespace Follow {
    export interface Request {
      fishingWaterId: string;
      /** Who follows. */
      user: User;
    }
  }

  export namespace Unfollow {
    export type Request = Follow.Request;
  }

  export namespace FetchFollowedFishingWater {
    export interface Request {
      fishingWaterId: string;
      userId: string;
    }
    export interface Response {
      isFollowed: boolean;
    }
  }
}
