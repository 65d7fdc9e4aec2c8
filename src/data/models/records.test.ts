/*
 * Checks what the records do once they are made: levels, user names, updates in place, map
 * regions, date texts, common names and opening hours. Records are built directly with `new` and
 * `Object.assign`, without any parser. Expected levels are taken from `Level.allLevels` by
 * position, so a change in the order of that list changes what these tests compare.
 */
import { copyFields } from '@/core/helpers/copyFields';
import { Bounds } from './Bounds';
import { Feed } from './Feed';
import { FishingWater } from './FishingWater';
import { Image } from './Image';
import { Level } from './Level';
import { Location } from './Location';
import { Region } from './Region';
import { Schedule } from './Schedule';
import { Species } from './Species';
import { User } from './User';

const [bronzeHook, bronzeRod, bronzeFish] = Level.allLevels;
const silverFish = Level.allLevels[6];
const goldFisherman = Level.allLevels[11];

// Progress is the points divided by the threshold of the next level, counted from zero and not
// from the current level: 300 points with the next level at 500 give 0.6 and leave 200 missing.
// Negative points are not raised to zero here, so -10 of 5 gives -2. Past the last level nothing
// is missing and progress stays at 1.
test.each([
  // points, level, next level, points missing, progress
  [-10, undefined, bronzeHook, 15, -2],
  [0, undefined, bronzeHook, 5, 0],
  [3, undefined, bronzeHook, 2, 0.6],
  [5, bronzeHook, bronzeRod, 295, 5 / 300],
  [299, bronzeHook, bronzeRod, 1, 299 / 300],
  [300, bronzeRod, bronzeFish, 200, 0.6],
  [50000, goldFisherman, undefined, 0, 1],
  [100000, goldFisherman, undefined, 0, 1],
])('%d points', (points, level, next, missing, progress) => {
  expect(Level.currentLevel(points)).toBe(level);
  expect(Level.nextLevel(points)).toBe(next);
  expect(Level.remainingPointsToNextLevel(points)).toBe(missing);
  expect(Level.progress(points)).toBe(progress);
});

test('levels show their badge, colour and name', () => {
  expect(Level.achievedLevels(1000)).toEqual(Level.allLevels.slice(0, 5));
  expect(silverFish?.title).toBe('Peștișorul de argint');
  expect(silverFish?.color).toBe('#a9aec0');
});

test('user names are proposed from the first name that is there', () => {
  const user = new User();
  expect(User.randomUsername(user)).toMatch(/^\w{12}$/);
  // An empty first name counts as none, so the last name is used, with its space kept and eight
  // random characters added. With no name at all there are twelve.
  user.firstName = '';
  user.lastName = 'Pop Ion';
  expect(User.randomUsername(user)).toMatch(/^Pop Ion\w{8}$/);
});

test('a newer copy brings a record up to date without replacing it', () => {
  const shown = Object.assign(new Feed(), { uuid: 'c1', weight: 2, likeCount: 1 });
  const newer = Object.assign(new Feed(), { uuid: 'c2', likeCount: 2, images: [new Image()] });
  // The id given last wins over the newer copy's `c2`, and the weight that the copy lacks is
  // cleared. The images are the very same array, not a copy of it.
  copyFields(shown, newer, { uuid: 'c1' });
  expect(shown).toMatchObject({ uuid: 'c1', weight: undefined, likeCount: 2 });
  expect(shown.images).toBe(newer.images);
});

test('a water from the map data keeps its outline when its document arrives', () => {
  const local = Object.assign(new FishingWater(), { uuid: 'w1', type: 'river', geoJSON: '{}' });
  // The newer record has no id, type or outline, and those of the local one must survive while
  // name and rating are filled in.
  FishingWater.update(local, Object.assign(new FishingWater(), { name: 'Siret', rating: 4 }));
  expect(local).toMatchObject({
    uuid: 'w1',
    type: 'river',
    geoJSON: '{}',
    name: 'Siret',
    rating: 4,
  });
});

test('map regions and their corners', () => {
  const bounds = new Bounds(new Location(46, 25), new Location(44, 21));
  // The centre is the middle of the corners, (46 + 44) / 2 = 45 and (25 + 21) / 2 = 23; the spans
  // are their differences, 2 and 4.
  const region = Bounds.region(bounds);
  expect(region).toEqual(new Region(45, 23, 2, 4));

  // Two kilometres are 2 / 6371 radians, about 0.018 degrees, so the box is 0.036 high. At 45
  // degrees north it spans 1 / cos 45°, about 1.414 times as many degrees of longitude.
  const box = Bounds.region(new Location(45, 25).toBoundingBox(2));
  expect(box.latitudeDelta).toBeCloseTo(0.036, 3);
  expect(box.longitudeDelta / box.latitudeDelta).toBeCloseTo(1.414, 3);
});

test('dates as texts', () => {
  // Months count from 0, so 4 is May. The date is built in local time, which keeps the expected
  // texts the same in any time zone.
  const date = new Date(2024, 4, 3, 7, 5);
  expect(Feed.localizedCapturedAt(date)).toBe('03 mai 2024, 07:05');
  expect(Feed.localizedCapturedAt(new Date(NaN))).toBeUndefined();
  expect(Schedule.Day.localizedTime(date)).toBe('07:05');
  expect(Schedule.Inactivity.localizedDate(date)).toBe('03 mai 2024');
});

test('common names are cut as they stand', () => {
  const species = Object.assign(new Species(), { commonName: 'crap, ciortan,,' });
  // The space before the second name stays, and the two commas at the end leave two empty names.
  expect(Species.commonNames(species)).toEqual(['crap', ' ciortan', '', '']);
  expect(Species.commonNames(new Species())).toEqual([]);
});

test('today is one of the seven days', () => {
  const schedule = new Schedule();
  jest.useFakeTimers();
  // `currentDay` reads the clock itself, so the clock is set. Sunday comes first because `getDay`
  // gives 0 for it.
  jest.setSystemTime(new Date(2024, 5, 2, 12)); // a Sunday
  expect(Schedule.currentDay(schedule)).toBe(schedule.sunday);
  jest.setSystemTime(new Date(2024, 5, 3, 12));
  expect(Schedule.currentDay(schedule)).toBe(schedule.monday);
  jest.useRealTimers();
});
