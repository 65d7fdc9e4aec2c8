import { isDeepStrictEqual } from 'node:util';
import type { Fields, Records } from '../database/records';
import { pathOfCommented } from '../duties/comments';
import { FEED_COLLECTIONS, pathOfFeed } from '../duties/feeds';
import { pathOfReviewed } from '../duties/reviews';
import { idAt, numberAt } from '../fields';
import { collectionsOf } from '../pathPattern';
import { isShort } from './isShort';
import { areShort, LONGEST_NAME } from './names';

interface WriteRequest {
  uid: string;
  path: string;
  /** The ids in the document's path. */
  ids: string[];
  /** Null for a new document. */
  before: Fields | null;
  /** Null for a deleted one. */
  after: Fields | null;
  records: Records;
  /** The paths of all documents that the same commit writes. */
  together: ReadonlySet<string>;
}

/** Who may write what, by the collections of the path. Everything else only the backend writes. */
const WRITERS: { [collections: string]: (request: WriteRequest) => boolean } = {
  users: isOwnProfile,
  'users/followers': (request) => isOwnFollow(request) && !isOfOneself(request),
  'users/blocked_users': ({ uid, ids }) => ids[0] === uid,
  'fishing_waters/followers': isOwnFollow,
  catches: isOwnFeed,
  user_posts: isOwnFeed,
  fishing_water_posts: (request) => isOwnFeed(request) && isOfOwnWater(request),
  fishing_spots: (request) => isOwnWork(request, ['rating', 'reviewCount', 'lastReview']),
  comments: (request) => isOwnWork(request) && hasSubject(request, pathOfCommented),
  reviews: (request) =>
    isOwnWork(request) && hasSubject(request, pathOfReviewed) && hasStars(request),
  reports: (request) => request.after !== null && isOwnWork(request),
};

export function isOwnWrite(request: WriteRequest): boolean {
  const collections = collectionsOf(request.path);
  return Object.hasOwn(WRITERS, collections) && WRITERS[collections]?.(request) === true;
}

const PROFILE_FIELDS = [
  'firstName',
  'lastName',
  'username',
  'phoneNumber',
  'description',
  'avatarImage',
  'coverImage',
  'activeAt',
  'updatedAt',
  'tokens',
  'pushNotificationSettings',
];

/** Accounts come and go through the callables; points and counts are the backend's. */
function isOwnProfile({ uid, ids, before, after }: WriteRequest): boolean {
  if (ids[0] !== uid || !before || !after || !isShort(after)) return false;
  const names = ['firstName', 'lastName', 'username'];
  if (!areShort(names, LONGEST_NAME.person, before, after)) return false;
  const fields = new Set([...Object.keys(before), ...Object.keys(after)]);
  return [...fields].every(
    (field) => PROFILE_FIELDS.includes(field) || isSame(before, after, field),
  );
}

function isOwnFollow({ uid, ids, after }: WriteRequest): boolean {
  return ids[1] === uid && (!after || (idAt(after, 'uuid') === uid && isShort(after)));
}

/** A follow that should never have been can still be taken back. */
function isOfOneself({ uid, ids, after }: WriteRequest): boolean {
  return after !== null && ids[0] === uid;
}

/** Everybody else finds a catch or post by what it says of itself. */
function isOwnFeed(request: WriteRequest): boolean {
  const { path, after } = request;
  if (after && (pathOfFeed(after) !== path || isTaken(request))) return false;
  return isOwnWork(request, ['likeCount', 'commentCount', 'lastComment']);
}

/** Catches and posts share lists, and with them their ids: a second one would replace the first. */
function isTaken({ path, ids, before, records, together }: WriteRequest): boolean {
  const others = FEED_COLLECTIONS.map((name) => `${name}/${ids[0]}`).filter((one) => one !== path);
  return !before && others.some((other) => together.has(other) || records.get(other));
}

/** `kept` are the fields that the backend keeps. */
function isOwnWork({ uid, ids, before, after }: WriteRequest, kept: string[] = []): boolean {
  if (before && idAt(before, 'user.uuid') !== uid) return false;
  if (!after) return true;
  return (
    idAt(after, 'uuid') === ids[0] &&
    idAt(after, 'user.uuid') === uid &&
    isShort(after, kept) &&
    areShort(['name', 'fishingWater.name'], LONGEST_NAME.place, before, after) &&
    kept.every((field) => isSame(before ?? {}, after, field))
  );
}

/** Nothing new is said about what is gone, and what was said about one thing isn't moved to another. */
function hasSubject(
  { before, after, records }: WriteRequest,
  pathOf: (remark: Fields) => string | null,
): boolean {
  if (!after) return true;
  const subject = pathOf(after);
  if (before) return subject === pathOf(before);
  return subject !== null && records.get(subject) !== null;
}

function hasStars({ after }: WriteRequest): boolean {
  const rating = numberAt(after, 'rating');
  return !after || (rating >= 1 && rating <= 5);
}

function isOfOwnWater({ uid, before, after, records }: WriteRequest): boolean {
  const post = after ?? before;
  if (!post) return true;
  const water = idAt(post, 'fishingWater.uuid');
  return idAt(water ? records.get(`fishing_waters/${water}`) : null, 'owner.uuid') === uid;
}

/** New documents may spell out that they have no likes yet, as null or as 0. */
function isSame(before: Fields, after: Fields, field: string): boolean {
  const keptIn = ({ [field]: value = null }: Fields) => (Object.is(value, 0) ? null : value);
  return isDeepStrictEqual(keptIn(before), keptIn(after));
}
