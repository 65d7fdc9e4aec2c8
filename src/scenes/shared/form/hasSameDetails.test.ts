import { Image } from '@/data/models/Image';
import { Location } from '@/data/models/Location';
import { Species } from '@/data/models/Species';
import { hasSameDetails } from './hasSameDetails';

const crap = () => Object.assign(new Species(), { uuid: 'crap', updatedAt: new Date() });

test.each<[string, object, object, boolean]>([
  ['the same species, chosen again', { species: crap() }, { species: crap() }, true],
  ['the same moment', { at: new Date(5) }, { at: new Date(5) }, true],
  ['the same place', { at: new Location(45, 25) }, { at: new Location(45, 25) }, true],
  ['another place', { at: new Location(45, 25) }, { at: new Location(45, 26) }, false],
  ['an emptied text', { text: undefined }, { text: '' }, false],
  ['a text that never was', {}, { text: undefined }, true],
  ['the same photos', { images: [new Image('a')] }, { images: [new Image('a')] }, true],
  ['a replaced photo', { images: [new Image('a')] }, { images: [new Image('b')] }, false],
  ['one photo less', { images: [new Image('a')] }, { images: [] }, false],
])('%s', (_, one, other, isSame) => {
  expect(hasSameDetails(one, other)).toBe(isSame);
});
