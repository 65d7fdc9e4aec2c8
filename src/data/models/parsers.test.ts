/*
 * Checks how documents become records, from single fields up to catches with all that they embed.
 * The table covers the field parsers with good, missing and wrong values. The later tests pass
 * plain objects through the record parsers and look at three things: what is dropped, what falls
 * back to a default, and which embedded fields are left out on purpose. `catchDocument` is shared
 * by several tests, which spread or read it but do not change it.
 */
import { GeoPoint, Timestamp } from '@/platform/cloud/documents';
import { Bounds } from './Bounds';
import { parseComment } from './CommentParser';
import { parseExperience } from './ExperienceParser';
import { parseFeed } from './FeedParser';
import { parseFishingSpot } from './FishingSpotParser';
import { parseFishingWater } from './FishingWaterParser';
import { parseLike } from './LikeParser';
import { Location } from './Location';
import {
  parseBoolean,
  parseBounds,
  parseDate,
  parseImages,
  parseList,
  parseLocation,
  parseNumberOrZero,
  parseString,
  parseStringArray,
  parseNumber,
} from './ModelParser';
import { parseNotification } from './NotificationParser';
import { parseReview } from './ReviewParser';
import { parseSpecies } from './SpeciesParser';
import { parseUser } from './UserParser';

/**
 * The half second shows that the nanoseconds count: 500,000,000 of them divided by 1,000,000 add
 * 500 milliseconds.
 */
const noon = new Date('2024-05-01T12:00:00.500Z');
const iasi = new Location(47.15, 27.59);

// Each row holds a name, a value already parsed and what it should equal. Zero must stay a number,
// so the parsers test the type and not whether the value is truthy. NaN is a number by type, but
// it fails the comparison with 90 in `isOnEarth`, so no location is made.
test.each<[string, unknown, unknown]>([
  ['a text', parseString('x'), 'x'],
  ['a number for a text', parseString(5), undefined],
  ['a text for a number', parseNumberOrZero('5'), 0],
  ['a text for a measure', parseNumber('5'), undefined],
  ['a measure of nothing', parseNumber(0), 0],
  ['a text for a flag', parseBoolean('true'), false],
  ['a mixed list of texts', parseStringArray(['a', 1, null, 'b']), ['a', 'b']],
  ['a text for a list', parseStringArray('ab'), []],
  ['a time stamp', parseDate(Timestamp.fromDate(noon)), noon],
  ['a plain time stamp', parseDate({ seconds: 0, nanoseconds: 0 }), new Date(0)],
  ['half a time stamp', parseDate({ seconds: 0 }), undefined],
  ['a geographic point', parseLocation(new GeoPoint(47.15, 27.59)), iasi],
  ['a plain position', parseLocation({ latitude: 47.15, longitude: 27.59 }), iasi],
  ['half a position', parseLocation({ latitude: 47.15 }), undefined],
  ['a position off the earth', parseLocation({ latitude: 9999, longitude: 27.59 }), undefined],
  ['a position that is none', parseLocation({ latitude: NaN, longitude: 27.59 }), undefined],
  [
    'a rectangle',
    parseBounds({ northEast: new GeoPoint(47.15, 27.59), southWest: iasi }),
    new Bounds(iasi, iasi),
  ],
  ['half a rectangle', parseBounds({ northEast: iasi }), undefined],
])('%s as a field', (_, read, expected) => expect(read).toEqual(expected));

test('pictures without an id get one of their own', () => {
  // Null is dropped, while the empty map and the one with a numeric id both make an image. That
  // leaves two images out of three elements and nothing in `others`.
  const [first, second, ...others] = parseImages([null, {}, { uuid: 7 }]);
  expect(first?.uuid).toHaveLength(36);
  expect(second?.uuid).not.toBe(first?.uuid);
  expect(others).toEqual([]);
});

/**
 * Good and bad values are mixed here: a null among the species, a text for the length, and a
 * weight of 0 that must not be taken for a missing one.
 */
const catchDocument = {
  uuid: 'c1',
  type: 'catch',
  capturedAt: Timestamp.fromDate(noon),
  species: [{ uuid: 's1', name: 'Crap' }, null],
  speciesIds: ['s1'],
  isPersonalRecord: true,
  weight: 0,
  length: 'long',
  user: { uuid: 'u1', experience: { pointCount: 300 } },
  fishingWater: { uuid: 'w1', isPrivate: true, countyIds: ['j1'] },
  lastComment: { uuid: 'k1', text: 'Frumos!', feed: { uuid: 'c1', type: 'catch' } },
};

test('a catch with what it embeds', () => {
  const item = parseFeed(catchDocument);
  // The null species is gone, the length is undefined and the weight is still 0. Fields that the
  // document lacks show their defaults, such as the empty `images` and `tokens` and a `likeCount`
  // of 0.
  expect(item).toMatchObject({
    uuid: 'c1',
    capturedAt: noon,
    species: [{ uuid: 's1', name: 'Crap' }],
    images: [],
    likeCount: 0,
    isPersonalRecord: true,
    weight: 0,
    length: undefined,
    user: { uuid: 'u1', experience: { pointCount: 300 }, tokens: [] },
    fishingWater: { uuid: 'w1', isPrivate: true, rating: 0 },
    lastComment: { text: 'Frumos!' },
  });
  // The embedded water's document does hold `countyIds`, but they are not carried over into the
  // catch.
  expect(item?.fishingWater?.countyIds).toBeUndefined();
});

test('a post has no fish, whatever its document holds', () => {
  // Only the type differs from the catch above, so the type alone decides that the species, weight
  // and date of capture are ignored.
  const post = parseFeed({ ...catchDocument, type: 'user_post' });
  expect(post).toMatchObject({ type: 'user_post', species: [], isPersonalRecord: false });
  expect([post?.capturedAt, post?.weight]).toEqual([undefined, undefined]);
});

test('lists leave out what cannot be read and keep the order', () => {
  const documents = [{ uuid: 'w1' }, 'w2', null, { uuid: 'w3' }];
  expect(parseList(documents, parseFishingWater).map(({ uuid }) => uuid)).toEqual(['w1', 'w3']);
  // A map with numeric keys looks like a list but is not an array, so it gives an empty one.
  expect(parseList({ 0: { uuid: 'w1' } }, parseFishingWater)).toEqual([]);
  expect(parseList(undefined, parseFishingWater)).toEqual([]);
  // An empty map still counts as a readable record, with its fields unset; only the null is left
  // out.
  expect(parseSpecies([null, {}])).toHaveLength(1);
});

test('a user without settings and points has them switched off and at zero', () => {
  // `experience` is null and the settings are missing altogether; both end in the fallbacks of
  // `parseUser`.
  const user = parseUser({ uuid: 'u1', experience: null });
  expect(user?.experience?.pointCount).toBe(0);
  expect(user?.pushNotificationSettings?.isLikeEnabled).toBe(false);
});

test('the week of a water has seven days of its own', () => {
  expect(parseFishingWater({})?.schedule).toBeUndefined();
  // A schedule that is there gets a `Day` even where its document says null, whereas a water
  // without a schedule has none at all.
  const schedule = parseFishingWater({ schedule: { monday: null } })?.schedule;
  expect(schedule?.monday).toEqual({ isAvailable: false });
  // The days must be separate objects, or a change to Monday would show on Tuesday too.
  expect(schedule?.monday).not.toBe(schedule?.tuesday);
});

test('embedded items keep only what they refer to', () => {
  const water = { uuid: 'w1', name: 'Siret', isPrivate: true };
  // `parseReview` reads just the id and `isPrivate` of a water, so the name is lost although the
  // document has it.
  const review = parseReview({ rating: 4, fishingWater: water });
  expect(review?.fishingWater).toMatchObject({ uuid: 'w1', isPrivate: true });
  expect(review?.fishingWater?.name).toBeUndefined();
  const spot = parseFishingSpot({ lastReview: { rating: 4, text: 'Bun' } });
  expect(spot?.lastReview).toMatchObject({ rating: 4, text: 'Bun', images: [] });
  // Without a type the liked item cannot be read as a catch or a post and is left undefined; the
  // next line adds the type and gets it.
  expect(parseLike({ feed: { uuid: 'c1' } })?.feed).toBeUndefined();
  expect(parseLike({ feed: { uuid: 'c1', type: 'catch' } })?.feed?.uuid).toBe('c1');
  // A comment takes over no feed item, even from a complete catch.
  expect(parseComment({ feed: catchDocument })?.feed).toBeUndefined();
});

test('kinds that the app does not know are none', () => {
  // An unknown kind costs the notification its type, not its existence; the same goes for an
  // experience whose feed item cannot be read.
  expect(parseNotification({ type: 'new_kind' })?.type).toBeUndefined();
  expect(parseExperience({ uuid: 'e1', feed: {} })).toMatchObject({
    uuid: 'e1',
    feed: undefined,
  });
});
