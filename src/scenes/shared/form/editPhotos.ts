import type { Image } from '@/data/models/Image';

/**
 * Does to the stored photos what a form has done to its own: what came from another phone stays,
 * and what was removed there isn't brought back.
 */
export function editPhotos(stored: Image[], before: Image[], now: Image[]): Image[] {
  const photos = stored.filter((photo) => isIn(now, photo) || !isIn(before, photo));
  // A new one comes behind the one that it follows in the form: so it takes the place of another.
  let place = 0;
  for (const photo of now) {
    const index = photos.findIndex(({ uuid }) => uuid === photo.uuid);
    if (index >= 0) place = index + 1;
    else if (!isIn(before, photo)) photos.splice(place++, 0, photo);
  }
  return photos;
}

function isIn(photos: Image[], { uuid }: Image): boolean {
  return photos.some((photo) => photo.uuid === uuid);
}
