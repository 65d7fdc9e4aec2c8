import sharp from 'sharp';

interface Taken {
  /** Within Romania. */
  latitude?: number;
  longitude?: number;
  /** As cameras write it: "2026:05:12 14:03:22". */
  time?: string;
}

/** A photo as a phone's camera leaves it, for a file chooser. */
export async function takenPhoto({ latitude, longitude, time }: Taken = {}) {
  const place = latitude !== undefined && longitude !== undefined;
  const buffer = await sharp({
    create: { width: 400, height: 300, channels: 3, background: 'seagreen' },
  })
    .withExif({
      IFD2: time ? { DateTimeOriginal: time } : {},
      IFD3: place
        ? {
            GPSLatitude: degrees(latitude),
            GPSLatitudeRef: 'N',
            GPSLongitude: degrees(longitude),
            GPSLongitudeRef: 'E',
          }
        : {},
    })
    .jpeg()
    .toBuffer();
  return { name: 'peste.jpg', mimeType: 'image/jpeg', buffer };
}

/** Degrees, minutes and seconds, each as a fraction. */
function degrees(value: number): string {
  return `${Math.round(value * 1_000_000)}/1000000 0/1 0/1`;
}
