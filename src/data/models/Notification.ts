/*
 * Describes one notice from a sender to a receiver, with the feed item or water it may refer to;
 * each field is optional, since a document may lack it.
 */
import type { Feed } from './Feed';
import type { FishingWater } from './FishingWater';
import type { User } from './User';

export class Notification {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  feed?: Feed;
  fishingWater?: FishingWater;
  sender?: User;
  receiver?: User;
  type?: Notification.Type;
}

export namespace Notification {
  /** Push messages carry the same values: `notificationWays` says where a tap leads. */
  export enum Type {
    /**
     * `parseKind` compares the text on the right exactly with the one in the document. If a value
     * changes here, documents that hold the old text are read without a type.
     */
    userFollow = 'user_follow',
    userCatchLike = 'user_catch_like',
    userPostLike = 'user_post_like',
    userCatchComment = 'user_catch_comment',
    userPostComment = 'user_post_comment',
    userCatchAdd = 'user_catch_add',
    userRecordCatchAdd = 'user_record_catch_add',
    userPostAdd = 'user_post_add',
    fishingWaterCatchAdd = 'fishing_water_catch_add',
    fishingWaterRecordCatchAdd = 'fishing_water_record_catch_add',
    fishingWaterPostAdd = 'fishing_water_post_add',
    fishingWaterPostComment = 'fishing_water_post_comment',
    referralUser = 'referral_user',
    catchOfTheWeek = 'catch_of_the_week',
    catchOfTheMonth = 'catch_of_the_month',
  }
}
