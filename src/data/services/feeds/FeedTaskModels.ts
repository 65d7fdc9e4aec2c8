import type { PageRequest } from '../shared/ListChanges';

export namespace FeedTaskModels {
  export namespace FetchAllFeeds {
    export type Request = PageRequest;
  }

  export namespace FetchFollowingFeeds {
    export interface Request extends PageRequest {
      userId: string;
    }
  }

  export namespace ObserveAllFeeds {
    export interface Request {
      date: Date;
    }
  }

  export namespace ObserveFollowingFeeds {
    export interface Request {
      userId: string;
      date: Date;
    }
  }

  export namespace FetchLikedFeeds {
    export interface Request {
      userId: string;
      feedsIds: string[];
    }
    /** Those of the items that the user likes. */
    export interface Response {
      feedsIds: string[];
    }
  }
}
