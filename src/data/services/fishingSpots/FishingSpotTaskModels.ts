import type { FishingSpot } from '@/data/models/FishingSpot';
import type { Image } from '@/data/models/Image';

export namespace FishingSpotTaskModels {
  export namespace FetchFishingSpot {
    export interface Request {
      id: string | undefined;
    }
    export interface Response {
      fishingSpot: FishingSpot;
    }
  }

  export namespace AddFishingSpot {
    export interface Request {
      fishingSpot: FishingSpot;
    }
    export type Response = Request;
  }

  export namespace UpdateFishingSpot {
    /** Replaces all of these; what is absent is cleared. */
    export interface Request {
      id: string;
      name?: string;
      description?: string;
      images?: Image[];
    }
  }

  export namespace DeleteFishingSpot {
    export interface Request {
      id: string;
    }
  }
}
