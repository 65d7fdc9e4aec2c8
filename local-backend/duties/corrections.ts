import { isDeepStrictEqual } from 'node:util';
import type { Fields, Records } from '../database/records';
import { dateAt, idAt, mapAt, valueAt } from '../fields';
import { pathOfCommented } from './comments';
import { type Occasion, whenChanged } from './Duty';
import { FEED_COLLECTIONS } from './feeds';
import { shownWater } from './fishingWaters';
import { looksSame, personOf } from './people';
import { pathOfReviewed } from './reviews';

// A phone writes what it believes or, in a stranger's hands, what it likes. The backend knows who
// somebody is, what a water is and what time it is, and mends that before anything follows from it.

type Correction = (item: Fields, records: Records, occasion: Occasion) => Fields;

const correctAuthor: Correction = (item, records) => {
  const named = mapAt(item, 'user');
  const author = personOf(records, idAt(named, 'uuid') ?? '');
  return named && author && !looksSame(named, author) ? { ...item, user: author } : item;
};

const correctFollower: Correction = (follower, records) => {
  const person = personOf(records, idAt(follower, 'uuid') ?? '');
  return person && !looksSame(follower, person) ? { ...follower, ...person } : follower;
};

const correctWater: Correction = (item, records) => {
  const water = records.get(`fishing_waters/${idAt(item, 'fishingWater.uuid')}`);
  return water ? { ...item, fishingWater: shownWater(water) } : item;
};

/** People's spots at a private water are their own affair. */
const hidePrivatePlace: Correction = (spot) =>
  mapAt(spot, 'user') && valueAt(spot, 'fishingWater.isPrivate') === true
    ? { ...spot, isLocationVisible: false }
    : spot;

/** Many phones' clocks are fast, and nothing may stay on top until its day has come. */
const correctDate: Correction = (item, _records, { at }) => {
  const date = dateAt(item, 'createdAt');
  return date && date > at ? { ...item, createdAt: at } : item;
};

/**
 * Nothing old is made new, neither by somebody who wants to be on top nor by a phone that sends it
 * again: the backend's own copy, in the list given, still has the date of the first time. What
 * comes without a date gets one at once, or a later edit could choose it.
 */
const keepDate =
  (listOf: (item: Fields) => string): Correction =>
  (item, records, occasion) => {
    const copy = records.get(`${listOf(item)}/${idAt(item, 'uuid')}`);
    const first = dateAt(copy, 'createdAt');
    if (first) return { ...item, createdAt: first };
    const isUndated = occasion.isNew && !dateAt(item, 'createdAt');
    return isUndated ? { ...item, createdAt: occasion.at } : correctDate(item, records, occasion);
  };

export const correctionDuties = [
  ...FEED_COLLECTIONS.map((collection) =>
    correct(
      `${collection}/{item}`,
      correctAuthor,
      correctWater,
      keepDate(() => 'all_feeds'),
    ),
  ),
  correct(
    'fishing_spots/{spot}',
    correctAuthor,
    correctWater,
    hidePrivatePlace,
    keepDate((spot) => `users/${idAt(spot, 'user.uuid')}/fishing_spots`),
  ),
  correct(
    'comments/{comment}',
    correctAuthor,
    keepDate((comment) => `${pathOfCommented(comment)}/comments`),
  ),
  correct(
    'reviews/{review}',
    correctAuthor,
    keepDate((review) => `${pathOfReviewed(review)}/reviews`),
  ),
  correct('users/{followed}/followers/{follower}', correctFollower, correctDate),
  correct('fishing_waters/{water}/followers/{follower}', correctFollower, correctDate),
];

function correct(pattern: string, ...corrections: Correction[]) {
  return whenChanged(pattern, (occasion, records) => {
    const { path, now } = occasion;
    if (!now) return [];
    const corrected = corrections.reduce((item, mend) => mend(item, records, occasion), now);
    const changes = Object.entries(corrected).filter(
      ([field, value]) => !isDeepStrictEqual(now[field], value),
    );
    return changes.length > 0 ? [{ update: path, changes: Object.fromEntries(changes) }] : [];
  });
}
