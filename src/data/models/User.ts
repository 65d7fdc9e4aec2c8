import { generateRandomString } from '@/core/helpers/identifiers';
import type { Image } from './Image';
import { Level } from './Level';

export class User {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  activeAt?: Date;
  email?: string;
  firstName?: string;
  lastName?: string;
  username?: string;
  phoneNumber?: string;
  description?: string;
  avatarImage?: Image;
  coverImage?: Image;
  experience?: User.Experience;
  pushNotificationSettings?: User.PushNotificationSettings;
  catchCount = 0;
  followerCount = 0;
  followingCount = 0;
  fishingWaterFollowingCount = 0;
  personalRecordCount = 0;
  postCount = 0;
  fishingSpotCount = 0;
  /** Push tokens of the user's devices. */
  tokens: string[] = [];

  /** Who is signed in: empty until start-up has found out, absent after signing out. */
  static currentUser: User | undefined = new User();

  /** The backend may take back more than there is. */
  static pointCount(user: User | undefined): number {
    return Math.max(0, user?.experience?.pointCount ?? 0);
  }

  static currentLevel(user: User | undefined): Level | undefined {
    return Level.currentLevel(User.pointCount(user));
  }

  /** A user name to begin with, for who signs up through a social account. */
  static randomUsername({ firstName, lastName }: User): string {
    const name = firstName || lastName;
    return name ? name + generateRandomString(8) : generateRandomString(12);
  }
}

export namespace User {
  /** The sum of a user's points; a single award is the `Experience` of its own module. */
  export class Experience {
    updatedAt?: Date;
    pointCount = 0;
  }

  export class PushNotificationSettings {
    updatedAt?: Date;
    isLikeEnabled = false;
    isCommentEnabled = false;
    isFollowEnabled = false;
    isCatchEnabled = false;
    isUserPostEnabled = false;
    isFishingWaterPostEnabled = false;
    isCatchInFishingWaterEnabled = false;
    isPostInFishingWaterEnabled = false;
    isReferralUserEnabled = false;
    isCatchOfTheWeekEnabled = false;
    isCatchOfTheMonthEnabled = false;
    isNewFeedEnabled = false;
  }

  export namespace PushNotificationSettings {
    /** The switches, in the order of the settings screen. */
    export const types = [
      'isLikeEnabled',
      'isCommentEnabled',
      'isFollowEnabled',
      'isCatchEnabled',
      'isUserPostEnabled',
      'isCatchInFishingWaterEnabled',
      'isPostInFishingWaterEnabled',
      'isFishingWaterPostEnabled',
      'isReferralUserEnabled',
      'isCatchOfTheWeekEnabled',
      'isCatchOfTheMonthEnabled',
      'isNewFeedEnabled',
    ] as const;
    export type Type = (typeof types)[number];
  }
}
