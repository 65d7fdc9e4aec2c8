import { isDeepStrictEqual } from 'node:util';
import type { Fields, Write } from '../database/records';
import { pick } from '../fields';
import { whenChanged } from './Duty';
import { FEED_COLLECTIONS } from './feeds';
import { keepSearchWords } from './searchWords';

const foldName = whenChanged('fishing_waters/{water}', ({ path, now }) =>
  keepSearchWords(path, now, ['name']),
);

const renameInItems = whenChanged('fishing_waters/{water}', ({ water, before, now }, records) => {
  if (!before || !now || isDeepStrictEqual(shownWater(before), shownWater(now))) return [];
  return [...FEED_COLLECTIONS, 'fishing_spots']
    .flatMap((collection) => records.list(collection, { where: [['fishingWater.uuid', water]] }))
    .map(({ path }): Write => ({ update: path, changes: { fishingWater: shownWater(now) } }));
});

export const fishingWaterDuties = [foldName, renameInItems];

/** What catches, posts and spots tell of their water. */
export function shownWater(water: Fields): Fields {
  return pick(water, ['uuid', 'name', 'bounds', 'isPrivate']);
}
