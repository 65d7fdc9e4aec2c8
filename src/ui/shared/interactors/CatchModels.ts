import { LikeRequest } from './LikeRequest';

/** What a screen asks of its `CatchInteractor`. `isLoading` is the screen's own busy flag. */
export namespace CatchModels {
  export class Fetch {
    constructor(
      readonly id: string,
      readonly isLoading: boolean,
    ) {}
  }

  export class Like extends LikeRequest {}

  export class Delete extends Fetch {}
}
