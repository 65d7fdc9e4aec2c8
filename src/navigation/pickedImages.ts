import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { Image } from '@/data/models/Image';
import { Location } from '@/data/models/Location';
import type { PickedPhoto } from '@/platform/photos/photoPicker.types';

const ACCEPTED_TYPES: (string | null)[] = ['image/jpg', 'image/jpeg', 'image/png', 'image/webp'];

/** The usable ones among the first `limit` photos. */
export function pickedImages(photos: PickedPhoto[], limit: number): Image[] {
  return photos
    .slice(0, limit)
    .filter(({ uri, mimeType }) => uri !== '' && ACCEPTED_TYPES.includes(mimeType))
    .map(pickedImage);
}

function pickedImage({ uri, takenAt, latitude, longitude }: PickedPhoto): Image {
  const image = new Image();
  image.uri = uri;
  const createdAt = parseISO(takenAt ?? '');
  if (isValid(createdAt)) image.createdAt = createdAt;
  if (latitude !== null && longitude !== null) image.location = new Location(latitude, longitude);
  return image;
}
