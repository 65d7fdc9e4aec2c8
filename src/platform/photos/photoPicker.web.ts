import { parse } from 'exifr';
import { copyMeanwhile } from './photoCopies';
import { type Exif, photoDetails } from './photoDetails';
import type { PickedPhoto, PickPhotosOptions, TakePhotoOptions } from './photoPicker.types';

const REENCODED = ['image/jpeg', 'image/png', 'image/webp'];

/** Null when the user turned back. */
export async function pickPhotos(options: PickPhotosOptions): Promise<PickedPhoto[] | null> {
  const input = photoInput(options.title);
  input.multiple = options.limit > 1;
  return choose(input, options.quality);
}

/** On a phone's browser this opens the camera, elsewhere the files. */
export async function takePhoto(options: TakePhotoOptions): Promise<PickedPhoto[] | null> {
  const input = photoInput(options.title);
  input.capture = options.facing === 'front' ? 'user' : 'environment';
  return choose(input, options.quality);
}

export async function requestPhotoPositionPermission(): Promise<void> {}

/** The browser forgets them by itself. */
export async function tidyPhotos(): Promise<void> {}

function photoInput(title: string): HTMLInputElement {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  input.ariaLabel = title;
  input.hidden = true;
  return input;
}

function choose(input: HTMLInputElement, quality: number): Promise<PickedPhoto[] | null> {
  return new Promise((resolve) => {
    input.addEventListener('cancel', () => {
      input.remove();
      resolve(null);
    });
    input.addEventListener('change', () => {
      input.remove();
      const files = [...(input.files ?? [])];
      resolve(Promise.all(files.map((file) => pickedPhoto(file, quality))));
    });
    document.body.append(input);
    input.click();
  });
}

async function pickedPhoto(file: File, quality: number): Promise<PickedPhoto> {
  const uri = URL.createObjectURL(file);
  if (REENCODED.includes(file.type)) {
    copyMeanwhile(uri, async () => URL.createObjectURL(await encodeAnew(file, quality)));
  }
  return { uri, mimeType: file.type, ...photoDetails(await readExif(file)) };
}

/** A file that tells nothing about itself is a photo like any other. */
async function readExif(file: File): Promise<Exif> {
  try {
    const exif = await parse(file, { reviveValues: false, gps: true });
    return exif ? { ...exif, GPSLatitude: exif.latitude, GPSLongitude: exif.longitude } : {};
  } catch {
    return {};
  }
}

/** A new file holds the picture and nothing else: no position, no time, no camera. */
async function encodeAnew(file: File, quality: number): Promise<Blob> {
  const image = await createImageBitmap(file);
  const canvas = new OffscreenCanvas(image.width, image.height);
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  return canvas.convertToBlob({ type: file.type, quality });
}
