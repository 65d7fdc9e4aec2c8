import { isEmpty } from '@/core/helpers/equality';

/** What a share link points to. Only the first three fields travel in the link. */
export class Share {
  /** Who shared the link. */
  referrerId?: string;
  entityId?: string;
  type?: Share.Type;
  title?: string;
  message?: string;
  imageUrl?: string;

  /** Every share points to something, except an invitation to the app itself. */
  static isComplete({ type, entityId }: Share): boolean {
    return !isEmpty(type) && (!isEmpty(entityId) || type === Share.Type.appSharing);
  }
}

export namespace Share {
  export enum Type {
    userProfile = 'user_profile',
    catchDetails = 'catch_details',
    userPostDetails = 'user_post_details',
    fishingWaterPostDetails = 'fishing_water_post_details',
    fishingSpotDetails = 'fishing_spot_details',
    publicFishingWaterDetails = 'public_fishing_water_details',
    privateFishingWaterDetails = 'private_fishing_water_details',
    appSharing = 'app_sharing',
  }

  /** Names in the link's data. */
  export enum Key {
    referrerId = 'referrer_id',
    entityId = 'entity_id',
    shareType = 'share_type',
  }
}
