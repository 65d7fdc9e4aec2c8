import { isValidNumber, toNumber, toTypedText } from '@/localization/typedNumbers';
import { imagesEquals, isEmpty } from './equality';
import { generateRandomString, generateUuid } from './identifiers';
import { isTextIncludedInSource, isTextIncludedInSources, splitWords } from './searchText';
import { isValidEmail } from './textChecks';

const separators = { decimal: ',', grouping: '.' };
jest.mock('@/platform/device', () => ({ deviceNumberSeparators: () => separators }));

test('ids are random UUIDs and random texts have the length asked for', () => {
  expect(generateUuid()).toMatch(
    /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/,
  );
  expect(generateUuid()).not.toBe(generateUuid());
  expect(generateRandomString(12)).toMatch(/^[A-Za-z0-9]{12}$/);
  expect(generateRandomString(-1)).toBe('');
});

test('absent and null are different values, and both are empty', () => {
  expect(imagesEquals(undefined, undefined) && imagesEquals(null, null)).toBe(true);
  expect(imagesEquals(undefined, null) || imagesEquals(null, undefined)).toBe(false);
  expect(imagesEquals([], undefined)).toBe(false);
  expect([undefined, null, '', [], ' ', [0]].map(isEmpty)).toEqual([
    true,
    true,
    true,
    true,
    false,
    false,
  ]);
});

test('pictures are compared by their ids, in any order', () => {
  const [x, y] = [{ uuid: 'x' }, { uuid: 'y' }];
  expect(imagesEquals([x, y], [{ uuid: 'y' }, { uuid: 'x' }])).toBe(true);
  expect(imagesEquals([x, x], [x, y]) || imagesEquals([x], [x, y])).toBe(false);
});

test.each([
  ['Știucă mare, 2kg!', ['stiuca', 'mare', '2kg']],
  ['ŞALĂU  Dunăre-Brațul Sf. Gheorghe', ['salau', 'dunare', 'bratul', 'sf', 'gheorghe']],
  ['!!!', []],
  [undefined, []],
])('the search words of %s', (text, words) => {
  expect(splitWords(text)).toEqual(words);
});

test('texts are found without accents and capitals', () => {
  expect(isTextIncludedInSource('STIU', 'Știucă')).toBe(true);
  expect(isTextIncludedInSource('ciu', 'Știucă')).toBe(false);
  expect(isTextIncludedInSource('', 'Știucă')).toBe(true);
  expect(isTextIncludedInSources('lin', ['Crap', 'Lin'])).toBe(true);
  expect(isTextIncludedInSources('', [])).toBe(false);
});

test('e-mail addresses', () => {
  const good = ['ana@example.com', 'ion.pop+balta@mail.example.ro'];
  const bad = ['', 'ana', 'ana@', '@example.com', 'ana@example', 'a na@example.com', 'ana@ex..com'];
  expect(good.filter(isValidEmail)).toEqual(good);
  expect(bad.filter(isValidEmail)).toEqual([]);
});

test.each([
  [',', '2,5', 2.5],
  [',', '2.5', 2.5],
  [',', ' 7 ', 7],
  [',', '', 0],
  [',', '1.234,5', NaN],
  [',', 'doi', NaN],
  ['.', '2.5', 2.5],
  ['.', '2,5', NaN],
  ['.', '1e999', NaN],
])('with the separator "%s", "%s" is read as %s', (decimal, text, number) => {
  separators.decimal = decimal;
  expect(toNumber(text)).toBe(number);
  expect(isValidNumber(text)).toBe(!Number.isNaN(number));
  if (!Number.isNaN(number)) expect(toNumber(toTypedText(number))).toBe(number);
});
