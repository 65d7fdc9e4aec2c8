/*
 * Creates and deletes the user document that belongs to an account. Creating checks the caller,
 * builds a complete document from the few payload fields it accepts, and answers what is stored; a
 * repeated call skips the building and answers the present document. Deleting removes the document
 * first and the account after it.
 */
import type { User } from '@/data/models/User';
import { isShort } from '../access/isShort';
import { LONGEST_NAME } from '../access/names';
import type { Callable } from '../backend';
import type { Fields } from '../database/records';
import { RequestError } from '../RequestError';
import { checkCaller, requiredId, momentAt, payloadOf, textsIn, withMoments } from './payload';

/**
 * Typed as a `Record` over the setting types, so a type added there doesn't compile until it is
 * listed here too.
 */
const ALL_PUSH_MESSAGES: Record<User.PushNotificationSettings.Type, true> = {
  isLikeEnabled: true,
  isCommentEnabled: true,
  isFollowEnabled: true,
  isCatchEnabled: true,
  isUserPostEnabled: true,
  isFishingWaterPostEnabled: true,
  isCatchInFishingWaterEnabled: true,
  isPostInFishingWaterEnabled: true,
  isReferralUserEnabled: true,
  isCatchOfTheWeekEnabled: true,
  isCatchOfTheMonthEnabled: true,
  isNewFeedEnabled: true,
};

/** Answers the user that the account has already, when the first answer got lost on its way. */
export const callableCreateUser: Callable = async (data, caller, { records, accounts }) => {
  const payload = payloadOf(data);
  const uuid = requiredId(payload, 'uuid');
  checkCaller(caller, uuid);
  const path = `users/${uuid}`;
  if (!records.get(path)) {
    const email = accounts.emailOf(uuid);
    // `email` comes after the spread, so the account's address replaces any that the app sent.
    const fields = newUser(uuid, { ...payload, email }, momentAt(payload, 'createdAt'));
    if (!isShort(fields)) throw new RequestError('INVALID_ARGUMENT', 'noData');
    records.commit([{ set: path, fields }]);
  }
  return withMoments(records.get(path));
};

/** The account's duties clear away what it leaves. */
export const callableDeleteUser: Callable = async (data, caller, { records, accounts }) => {
  const uuid = requiredId(payloadOf(data), 'uuid');
  checkCaller(caller, uuid);
  // If this commit throws, the account still exists and its owner can ask again.
  records.commit([{ delete: `users/${uuid}` }]);
  accounts.delete(uuid);
};

/**
 * Counts, tokens and experience start at fixed values whatever the payload says. Names are cut to
 * their longest length, while `email` and `referrerId` stay whole, which is why the caller checks
 * the result with `isShort`.
 */
export function newUser(uuid: string, payload: Fields, createdAt: Date): Fields {
  return {
    uuid,
    createdAt,
    updatedAt: createdAt,
    activeAt: createdAt,
    ...textsIn(payload, ['email', 'referrerId']),
    ...textsIn(payload, ['firstName', 'lastName', 'username'], LONGEST_NAME.person),
    phoneNumber: null,
    description: null,
    avatarImage: null,
    coverImage: null,
    // Without both of these nobody stands on the leaderboard.
    experience: { pointCount: 0, updatedAt: createdAt },
    pushNotificationSettings: { updatedAt: createdAt, ...ALL_PUSH_MESSAGES },
    catchCount: 0,
    followerCount: 0,
    followingCount: 0,
    fishingWaterFollowingCount: 0,
    personalRecordCount: 0,
    postCount: 0,
    fishingSpotCount: 0,
    tokens: [],
    searchWords: [],
  };
}
