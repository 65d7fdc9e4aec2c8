import type { PickedPhoto } from './photoPicker.types';

type ExifValue = string | number | null | undefined;

/** What a photo may tell about itself, under the names that EXIF gives them. */
export interface Exif {
  DateTimeOriginal?: ExifValue;
  OffsetTimeOriginal?: ExifValue;
  GPSLatitude?: ExifValue;
  GPSLatitudeRef?: ExifValue;
  GPSLongitude?: ExifValue;
  GPSLongitudeRef?: ExifValue;
}

type PhotoDetails = Pick<PickedPhoto, 'takenAt' | 'latitude' | 'longitude'>;

export function photoDetails(exif: Exif): PhotoDetails {
  const latitude = degrees(exif.GPSLatitude, exif.GPSLatitudeRef, ['N', 'S'], 90);
  const longitude = degrees(exif.GPSLongitude, exif.GPSLongitudeRef, ['E', 'W'], 180);
  const known = latitude !== null && longitude !== null;
  return {
    takenAt: takenAt(exif),
    latitude: known ? latitude : null,
    longitude: known ? longitude : null,
  };
}

/** "2024:05:12 14:03:22" is the time on the camera's clock; without an offset, the device's. */
function takenAt({ DateTimeOriginal: time, OffsetTimeOriginal: offset }: Exif): string | null {
  const parts = /^(\d{4}):(\d{2}):(\d{2}) (\d{2}:\d{2}:\d{2})/.exec(String(time ?? ''));
  if (!parts) return null;
  const zone = /^[+-]\d{2}:\d{2}$/.test(String(offset ?? '')) ? offset : '';
  const date = new Date(`${parts[1]}-${parts[2]}-${parts[3]}T${parts[4]}${zone}`);
  return Number.isNaN(date.getTime()) ? null : date.toISOString();
}

/**
 * Some devices give the sign, others only the side of the equator or of Greenwich. Without a side
 * it is no place: where Android hides it, it blanks both, and the number reads as 0.
 */
function degrees(
  value: ExifValue,
  side: ExifValue,
  [positive, negative]: [string, string],
  limit: number,
): number | null {
  if (typeof value !== 'number' || !(Math.abs(value) <= limit)) return null;
  if (side === negative) return -Math.abs(value);
  return side === positive ? value : null;
}
