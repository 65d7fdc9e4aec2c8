export namespace FeedTaskModels {
  export namespace FetchLikedFeeds {
    export interface Request {
      userId: string;
      feedsIds: string[];
    }
    export interface Response {
      feedsIds: string[];
    }
  }
}
