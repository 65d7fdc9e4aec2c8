import { photoDetails } from './photoDetails';

test.each([
  [
    'with the offset of the camera',
    { DateTimeOriginal: '2025:05:12 14:03:22', OffsetTimeOriginal: '+02:00' },
    '2025-05-12T12:03:22.000Z',
  ],
  ['without a real date', { DateTimeOriginal: '0000:00:00 00:00:00' }, null],
  ['without a time', {}, null],
])('the time of a photo %s', (_, exif, takenAt) => {
  expect(photoDetails(exif).takenAt).toBe(takenAt);
});

test.each([
  [
    'sides instead of signs',
    { GPSLatitude: 44.5, GPSLatitudeRef: 'S', GPSLongitude: 26, GPSLongitudeRef: 'W' },
    [-44.5, -26],
  ],
  [
    'signs and sides',
    { GPSLatitude: -44.5, GPSLatitudeRef: 'S', GPSLongitude: 26, GPSLongitudeRef: 'E' },
    [-44.5, 26],
  ],
  ['half a place', { GPSLatitude: 44.5, GPSLatitudeRef: 'N' }, [null, null]],
  [
    'an impossible place',
    { GPSLatitude: 440, GPSLatitudeRef: 'N', GPSLongitude: 26, GPSLongitudeRef: 'E' },
    [null, null],
  ],
  [
    'a hidden place',
    { GPSLatitude: 0, GPSLatitudeRef: '', GPSLongitude: 0, GPSLongitudeRef: '' },
    [null, null],
  ],
])('the place of a photo with %s', (_, exif, place) => {
  const { latitude, longitude } = photoDetails(exif);
  expect([latitude, longitude]).toEqual(place);
});
