import { Image } from '@/data/models/Image';
import { capturedAt, withDateOf, withTimeOf } from './capturedAt';

const photo = (createdAt?: Date) => Object.assign(new Image(), { createdAt });
const morning = new Date(2026, 1, 28, 7, 12);
const evening = new Date(2026, 2, 31, 19, 40);

test('the first photo tells when the fish was caught, until the user does', () => {
  const images = [photo(), photo(evening), photo(morning)];
  const openedAt = new Date(2026, 3, 1);
  const untouched = { openedAt, capturedAt: undefined };
  expect(capturedAt({ ...untouched, images: [] })).toEqual(openedAt);
  expect(capturedAt({ ...untouched, images })).toEqual(morning);
  expect(capturedAt({ openedAt, images, capturedAt: evening })).toEqual(evening);
});

test('another date keeps the time of day, and another time the date', () => {
  expect(withDateOf(morning, evening)).toEqual(new Date(2026, 2, 31, 7, 12));
  expect(withTimeOf(morning, evening)).toEqual(new Date(2026, 1, 28, 19, 40));
});
