import sharp from 'sharp';
import type { Files } from '../backend';

const SIZES = [200, 400, 600, 1024, 2048];

/** Puts smaller copies beside an uploaded picture; what turns out to be none is thrown away. */
export async function resizePicture(path: string, files: Files): Promise<void> {
  const original = files.read(path);
  if (!original) return;
  const picture = sharp(original, { failOn: 'error' });
  const format = await picture.metadata().then(
    (metadata) => metadata.format,
    () => null,
  );
  if (format !== 'jpeg' && format !== 'png' && format !== 'webp') {
    console.error(`${path} is no picture that the app can show`);
    files.delete(path);
    return;
  }
  // Phones store how the picture must be turned beside it; the copies are turned.
  const upright = picture.autoOrient();
  for (const size of SIZES) {
    const copy = upright.clone().resize(size, size, { fit: 'inside', withoutEnlargement: true });
    files.write(
      `${path}_${size}x${size}`,
      await copy.toFormat(format).toBuffer(),
      `image/${format}`,
    );
  }
}
