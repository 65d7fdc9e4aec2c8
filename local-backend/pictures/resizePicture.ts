import sharp from 'sharp';
import type { Files } from '../backend';

const SIZES = [200, 400, 600, 1024, 2048];

interface ResizedCopy {
  /** What follows the name of the original. */
  suffix: string;
  bytes: Buffer;
  contentType: string;
}

/** The smaller copies that the app shows; null when the bytes are no picture of a kind it takes. */
export async function resizedCopies(original: Buffer): Promise<ResizedCopy[] | null> {
  const picture = sharp(original, { failOn: 'error' });
  const metadata = await picture.metadata().catch(() => null);
  const { format = null, width = 0, height = 0, exif } = metadata ?? {};
  if (format !== 'jpeg' && format !== 'png' && format !== 'webp') return null;
  const contentType = `image/${format}`;
  // Phones store how a picture must be turned beside it; the copies are turned.
  const upright = picture.autoOrient();
  return Promise.all(
    SIZES.map(async (size) => {
      const suffix = `_${size}x${size}`;
      const isSmallEnough = Math.max(width, height) <= size && !exif;
      if (isSmallEnough) return { suffix, bytes: original, contentType };
      const copy = upright.clone().resize(size, size, { fit: 'inside', withoutEnlargement: true });
      const bytes = await copy.toFormat(format).toBuffer();
      return { suffix, bytes, contentType };
    }),
  );
}

/** Puts the copies beside an uploaded picture. What turns out to be none is thrown away. */
export async function resizePicture(path: string, files: Files): Promise<void> {
  const original = files.read(path);
  if (!original) return;
  const copies = await resizedCopies(original).catch((error: Error) => {
    console.error(`${path} is damaged: ${error.message}`);
    return null;
  });
  if (!copies) files.delete(path);
  const cacheControl = files.get(path)?.cacheControl;
  for (const { suffix, bytes, contentType } of copies ?? []) {
    files.write(`${path}${suffix}`, bytes, { contentType, cacheControl });
  }
}
