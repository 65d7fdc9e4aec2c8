import type { PickedPhoto } from './photoPicker.types';

/**
 * One after the other, for a phone can't hold many photos in full size. A file that can't be read
 * is left out; the others of its selection stay. Null without any.
 */
export async function readablePhotos<File>(
  files: File[],
  prepare: (file: File) => Promise<PickedPhoto>,
): Promise<PickedPhoto[] | null> {
  const photos: PickedPhoto[] = [];
  for (const file of files) {
    const photo = await prepare(file).catch(() => null);
    if (photo) photos.push(photo);
  }
  return photos.length > 0 ? photos : null;
}
