import type { Feed } from '@/data/models/Feed';
import type { Image } from '@/data/models/Image';
import type { Species } from '@/data/models/Species';

export namespace CatchTaskModels {
  export namespace FetchCatch {
    export interface Request {
      id: string | undefined;
    }
    export interface Response {
      feed: Feed;
    }
  }

  export namespace AddCatch {
    export interface Request {
      feed: Feed;
    }
    export type Response = Request;
  }

  export namespace UpdateCatch {
    /** Replaces all of these; what is absent is cleared. */
    export interface Request {
      id: string;
      description?: string;
      species?: Species;
      images?: Image[];
      isPersonalRecord: boolean;
      capturedAt?: Date;
      /** In kilograms. */
      weight?: number;
      /** In centimetres. */
      length?: number;
    }
  }

  export namespace DeleteCatch {
    export interface Request {
      id: string;
    }
  }

  interface RecordsOnly {
    /** True for personal records only, absent for all catches. */
    showPersonalRecords?: boolean;
  }

  /** Whose catches a list holds. */
  export interface UserCatches extends RecordsOnly {
    userId: string;
  }

  export interface FishingWaterCatches extends RecordsOnly {
    fishingWaterId: string;
  }
}
