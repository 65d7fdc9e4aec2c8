import type { PickedPhoto } from '@/platform/photos/photoPicker.types';
import { pickedImages } from './pickedImages';

function photo(uri: string, details: Partial<PickedPhoto> = {}): PickedPhoto {
  const unknown = { takenAt: null, latitude: null, longitude: null };
  return { uri, mimeType: 'image/jpeg', ...unknown, ...details };
}

test('a refused photo is not replaced by one past the limit', () => {
  const gif = photo('b', { mimeType: 'image/gif' });
  const images = pickedImages([photo('a'), gif, photo('c')], 2);
  expect(images.map(({ uri }) => uri)).toEqual(['a']);
  expect(pickedImages([photo(''), photo('d', { mimeType: null })], 5)).toEqual([]);
});

test('a photo brings its time and place as far as it knows them', () => {
  const [complete, partial] = pickedImages(
    [
      photo('a', { takenAt: '2025-05-12T11:03:22.000Z', latitude: 0, longitude: 26.25 }),
      photo('b', { takenAt: 'mai 2025', latitude: 44.5 }),
    ],
    2,
  );
  expect(complete?.createdAt).toEqual(new Date('2025-05-12T11:03:22.000Z'));
  expect(complete?.location).toEqual({ latitude: 0, longitude: 26.25 });
  expect(partial?.createdAt).toBeUndefined();
  expect(partial?.location).toBeUndefined();
});
