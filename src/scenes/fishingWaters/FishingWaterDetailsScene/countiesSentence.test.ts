/*
 * Checks the sentence as it is read, by joining the text of its pieces and leaving their styles
 * aside. The cases cover one, two and three counties, and the wording for a river, a lake and a
 * water without a type.
 */
import { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { countiesSentence } from './countiesSentence';

const { naturalLake, river } = FishingWater.Type;

test.each([
  [naturalLake, ['Ilfov'], 'Se află în județul Ilfov.'],
  [undefined, ['Cluj', 'Sălaj'], 'Se află în județele Cluj și Sălaj.'],
  [river, ['Olt'], 'Străbate județul Olt.'],
  [river, ['Cluj', 'Sălaj', 'Maramureș'], 'Străbate județele Cluj, Sălaj și Maramureș.'],
])('a %s in %s', (type, names, sentence) => {
  const water = Object.assign(new FishingWater(), { type });
  const counties = names.map((name) => Object.assign(new County(), { name }));
  expect(
    countiesSentence(water, counties)
      .map(({ text }) => text)
      .join(''),
  ).toBe(sentence);
});
