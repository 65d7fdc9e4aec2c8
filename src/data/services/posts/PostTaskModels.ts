import type { Feed } from '@/data/models/Feed';
import type { Image } from '@/data/models/Image';

export namespace PostTaskModels {
  /** Posts of users and of waters are kept apart. */
  export interface PostReference {
    id: string;
    type: Feed.Type | undefined;
  }

  export namespace FetchPost {
    export type Request = PostReference;
    export interface Response {
      feed: Feed;
    }
  }

  export namespace AddPost {
    export interface Request {
      feed: Feed;
    }
    export type Response = Request;
  }

  export namespace UpdatePost {
    /** Replaces the text and the images; what is absent is cleared. */
    export interface Request extends PostReference {
      description?: string;
      images?: Image[];
    }
  }

  export namespace DeletePost {
    export type Request = PostReference;
  }
}
