import type { Fields } from '../database/records';
import { whenChanged } from './Duty';
import { followersOf } from './feeds';
import { type List, keepEntry, one } from './lists';
import { personOf } from './people';

/** The app writes who follows; this keeps whom somebody follows, and both counts. */
const listFollowedPerson = whenChanged(
  'users/{followed}/followers/{follower}',
  ({ followed, follower, now }, records) =>
    keepEntry(
      records,
      {
        path: `users/${follower}/following`,
        counts: [
          { document: `users/${follower}`, field: 'followingCount', amount: one },
          { document: `users/${followed}`, field: 'followerCount', amount: one },
        ],
      },
      followed,
      now && datedLike(now, personOf(records, followed)),
    ),
);

const listFollowedWater = whenChanged(
  'fishing_waters/{water}/followers/{follower}',
  ({ water, follower, now }, records) =>
    keepEntry(
      records,
      listOfWaters(water, follower),
      water,
      now && datedLike(now, records.get(`fishing_waters/${water}`)),
    ),
);

/** Followed waters are listed with their rating, pictures and counts of today. */
const refreshFollowedWater = whenChanged('fishing_waters/{water}', ({ water, now }, records) =>
  followersOf(records, 'fishing_waters', water).flatMap((follower) => {
    const present = records.get(`users/${follower}/fishing_water_following/${water}`);
    if (!present) return [];
    return keepEntry(records, listOfWaters(water, follower), water, now && datedLike(present, now));
  }),
);

export const followDuties = [listFollowedPerson, listFollowedWater, refreshFollowedWater];

function listOfWaters(water: string, follower: string): List {
  return {
    path: `users/${follower}/fishing_water_following`,
    counts: [
      { document: `users/${follower}`, field: 'fishingWaterFollowingCount', amount: one },
      { document: `fishing_waters/${water}`, field: 'followerCount', amount: one },
    ],
  };
}

/** Lists of the followed are in the order of following. */
function datedLike(follow: Fields, followed: Fields | null): Fields | null {
  return followed && { ...followed, createdAt: follow.createdAt ?? null };
}
