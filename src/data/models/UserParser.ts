import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { User } from './User';

const model = new ModelParser();

const readExperience = recordReader(User.Experience, {
  updatedAt: model.parseDate,
  pointCount: model.parseNumber,
});

const readPushNotificationSettings = recordReader(User.PushNotificationSettings, {
  updatedAt: model.parseDate,
  isLikeEnabled: model.parseBoolean,
  isCommentEnabled: model.parseBoolean,
  isFollowEnabled: model.parseBoolean,
  isCatchEnabled: model.parseBoolean,
  isUserPostEnabled: model.parseBoolean,
  isFishingWaterPostEnabled: model.parseBoolean,
  isCatchInFishingWaterEnabled: model.parseBoolean,
  isPostInFishingWaterEnabled: model.parseBoolean,
  isReferralUserEnabled: model.parseBoolean,
  isCatchOfTheWeekEnabled: model.parseBoolean,
  isCatchOfTheMonthEnabled: model.parseBoolean,
  isNewFeedEnabled: model.parseBoolean,
});

const readUser = recordReader(User, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  activeAt: model.parseDate,
  email: model.parseString,
  firstName: model.parseString,
  lastName: model.parseString,
  username: model.parseString,
  phoneNumber: model.parseString,
  description: model.parseString,
  avatarImage: model.parseImage,
  coverImage: model.parseImage,
  experience: (value) => readExperience(value) ?? new User.Experience(),
  pushNotificationSettings: (value) =>
    readPushNotificationSettings(value) ?? new User.PushNotificationSettings(),
  catchCount: model.parseNumber,
  followerCount: model.parseNumber,
  followingCount: model.parseNumber,
  fishingWaterFollowingCount: model.parseNumber,
  personalRecordCount: model.parseNumber,
  postCount: model.parseNumber,
  fishingSpotCount: model.parseNumber,
  tokens: model.parseStringArray,
});

export class UserParser {
  readonly parseUser = readUser;
}
