import { openLink } from './links';

/** Directions in Google Maps to "latitude,longitude" from where the device is. */
export function openDirections(destination: string): Promise<void> {
  return openLink(
    `https://www.google.com/maps/dir/?api=1&destination=${encodeURIComponent(destination)}`,
  );
}
