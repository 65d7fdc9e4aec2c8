import type { User } from './User';

/** What a user tells the team about somebody or something. */
export class Report {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  text?: string;
  user?: User;
  entityUuid?: string;
  entityType?: Report.Reason.Type;
  reasons: Report.Reason[] = [];
  isResolved = false;
}

export namespace Report {
  /** A reason to choose from; there are some for each kind of entity. */
  export class Reason {
    uuid?: string;
    createdAt?: Date;
    updatedAt?: Date;
    type?: Reason.Type;
    title?: string;
    subtitle?: string;
  }

  export namespace Reason {
    export enum Type {
      user = 'user',
      publicFishingWater = 'public_fishing_water',
      privateFishingWater = 'private_fishing_water',
      catch = 'catch',
      userPost = 'user_post',
      fishingWaterPost = 'fishing_water_post',
      fishingSpot = 'fishing_spot',
      comment = 'comment',
      review = 'review',
    }
  }

  /** What is reported. */
  export class Entity {
    constructor(
      public uuid: string,
      public type: Reason.Type,
    ) {}
  }
}
