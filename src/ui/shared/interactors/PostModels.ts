import { LikeRequest } from './LikeRequest';

/** What a screen asks of its `PostInteractor`. `isLoading` is the screen's own busy flag. */
export namespace PostModels {
  export class Fetch {
    constructor(
      readonly id: string,
      /** One of `Feed.Type`. */
      readonly type: string | undefined,
      readonly isLoading: boolean,
    ) {}
  }

  export class Like extends LikeRequest {}

  export class Delete extends Fetch {}
}
