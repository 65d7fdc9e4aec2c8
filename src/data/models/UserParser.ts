/*
 * Reads a user's document together with the points and push settings nested in it. `recordParser`
 * asks for an entry per instance field, so a new field of `User` does not compile until it is read
 * here.
 */
import {
  parseBoolean,
  parseDate,
  parseImage,
  parseNumberOrZero,
  parseString,
  parseStringArray,
  recordParser,
} from './ModelParser';
import { User } from './User';

/**
 * Reads the running total kept with the user; the `parseExperience` that `ExperienceParser`
 * exports is another function.
 */
const parseExperience = recordParser(User.Experience, {
  updatedAt: parseDate,
  pointCount: parseNumberOrZero,
});

/**
 * A switch is on only if the document holds exactly `true`; a missing one counts as off.
 */
const parsePushNotificationSettings = recordParser(User.PushNotificationSettings, {
  updatedAt: parseDate,
  isLikeEnabled: parseBoolean,
  isCommentEnabled: parseBoolean,
  isFollowEnabled: parseBoolean,
  isCatchEnabled: parseBoolean,
  isUserPostEnabled: parseBoolean,
  isFishingWaterPostEnabled: parseBoolean,
  isCatchInFishingWaterEnabled: parseBoolean,
  isPostInFishingWaterEnabled: parseBoolean,
  isReferralUserEnabled: parseBoolean,
  isCatchOfTheWeekEnabled: parseBoolean,
  isCatchOfTheMonthEnabled: parseBoolean,
  isNewFeedEnabled: parseBoolean,
});

export const parseUser = recordParser(User, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  activeAt: parseDate,
  email: parseString,
  firstName: parseString,
  lastName: parseString,
  username: parseString,
  phoneNumber: parseString,
  description: parseString,
  avatarImage: parseImage,
  coverImage: parseImage,
  // The parser gives undefined for a missing or null value, and the fallback then puts a total of
  // 0 in its place, so a parsed user has this object.
  experience: (value) => parseExperience(value) ?? new User.Experience(),
  pushNotificationSettings: (value) =>
    parsePushNotificationSettings(value) ?? new User.PushNotificationSettings(),
  catchCount: parseNumberOrZero,
  followerCount: parseNumberOrZero,
  followingCount: parseNumberOrZero,
  fishingWaterFollowingCount: parseNumberOrZero,
  personalRecordCount: parseNumberOrZero,
  postCount: parseNumberOrZero,
  fishingSpotCount: parseNumberOrZero,
  tokens: parseStringArray,
});
