import type { PickedPhoto } from './photoPicker.types';

/** A file that can't be read is left out; the others of its selection stay. Null without any. */
export async function readablePhotos(
  photos: Promise<PickedPhoto>[],
): Promise<PickedPhoto[] | null> {
  const results = await Promise.allSettled(photos);
  const readable = results.flatMap((result) => ('value' in result ? result.value : []));
  return readable.length > 0 ? readable : null;
}
