import type { Image } from '@/data/models/Image';

/**
 * Does to the stored photos what a form has done to its own: what came from another phone stays,
 * and what was removed there isn't brought back.
 */
export function editPhotos(stored: Image[], before: Image[], now: Image[]): Image[] {
  const photos = stored.filter((photo) => isIn(now, photo) || !isIn(before, photo));
  let place = photos.length;
  for (const photo of [...now].reverse()) {
    const index = photos.findIndex(({ uuid }) => uuid === photo.uuid);
    if (index >= 0) place = index;
    else if (!isIn(before, photo)) photos.splice(place, 0, photo);
  }
  return photos;
}

function isIn(photos: Image[], { uuid }: Image): boolean {
  return photos.some((photo) => photo.uuid === uuid);
}
