import { Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import * as MediaLibrary from 'expo-media-library';
import { PermissionsAndroid } from 'react-native';
import { operatingSystem, operatingSystemVersion } from '../operatingSystem';
import { copyMeanwhile } from './photoCopies';
import { photoDetails } from './photoDetails';
import { deletePhotoFiles, lostPhotos, markCamera } from './photoFiles';
import type { PickedPhoto, PickPhotosOptions, TakePhotoOptions } from './photoPicker.types';

/** The originals, with everything they tell; they are compressed once, on their way out. */
const ORIGINAL: ImagePicker.ImagePickerOptions = {
  mediaTypes: ['images'],
  quality: 1,
  exif: true,
  preferredAssetRepresentationMode:
    ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Current,
};

/** In pixels: more than a screen shows. The chips of cheap Android phones hold no wider photo. */
const LARGEST = { maxWidth: 4096, maxHeight: 4096 };

/** In bytes. */
const SCARCE = 1_000_000;

/** Null when the user turned back. */
export async function pickPhotos(options: PickPhotosOptions): Promise<PickedPhoto[] | null> {
  const answer = await ImagePicker.launchImageLibraryAsync({
    ...ORIGINAL,
    allowsMultipleSelection: options.limit > 1,
    selectionLimit: options.limit,
    orderedSelection: true,
    // Android's new picker hides where a photo was taken.
    legacy: true,
  });
  if (answer.canceled) return null;
  return answer.assets.map((asset) => pickedPhoto(asset, options.quality));
}

/** Null when the user turned back or doesn't let the app use the camera. */
export async function takePhoto(options: TakePhotoOptions): Promise<PickedPhoto[] | null> {
  const permission = await ImagePicker.requestCameraPermissionsAsync();
  if (!permission.granted) return null;
  const { front, back } = ImagePicker.CameraType;
  const cameraType = options.facing === 'front' ? front : back;
  const answer = await markCamera(() => ImagePicker.launchCameraAsync({ ...ORIGINAL, cameraType }));
  if (answer.canceled) return null;
  await Promise.all(answer.assets.map(({ uri }) => keepInLibrary(uri)));
  return answer.assets.map((asset) => pickedPhoto(asset, options.quality));
}

let tidying: Promise<void> | undefined;

/** Whatever an earlier run has left is deleted, except a photo that would be lost. */
export function tidyPhotos(): Promise<void> {
  // Once, for from now on there are photos on their way.
  tidying ??= tidy();
  return tidying;
}

async function tidy(): Promise<void> {
  try {
    await Promise.all(lostPhotos().map(keepInLibrary));
    deletePhotoFiles();
  } catch {
    // The next run tries again.
  }
}

/** Without it Android leaves out where a photo was taken. */
export async function requestPhotoPositionPermission(): Promise<void> {
  if (operatingSystem !== 'android') return;
  const { ACCESS_MEDIA_LOCATION, READ_MEDIA_VISUAL_USER_SELECTED } = PermissionsAndroid.PERMISSIONS;
  // Who allows selected photos only would select them anew, and then choose among all. Their
  // position comes without asking, too.
  if (await PermissionsAndroid.check(READ_MEDIA_VISUAL_USER_SELECTED)) return;
  await PermissionsAndroid.request(ACCESS_MEDIA_LOCATION);
}

function pickedPhoto(
  { uri, exif, mimeType: type }: ImagePicker.ImagePickerAsset,
  quality: number,
): PickedPhoto {
  const details = photoDetails(exif ?? {});
  // An animation would lose its movement; the app takes none anyway.
  if (type === 'image/gif') return { uri, mimeType: type, ...details };
  const { format, mimeType } = targetFormat(type);
  copyMeanwhile(uri, () => encodeAnew(uri, format, quality));
  return { uri, mimeType, ...details };
}

/** A new file holds the picture and nothing else: no position, no time, no camera. */
async function encodeAnew(photo: string, format: SaveFormat, quality: number): Promise<string> {
  const context = ImageManipulator.manipulate(photo, LARGEST);
  const image = await context.renderAsync();
  const { uri } = await image.saveAsync({ format, compress: quality });
  context.release();
  image.release();
  if (mayBeCutOff()) throw new Error('The phone has no room.');
  return uri;
}

/** On a full phone Android leaves the rest of a picture out, and says that all went well. */
function mayBeCutOff(): boolean {
  return operatingSystem === 'android' && Paths.availableDiskSpace < SCARCE;
}

function targetFormat(mimeType: string | undefined): { format: SaveFormat; mimeType: string } {
  if (mimeType === 'image/png') return { format: SaveFormat.PNG, mimeType };
  if (mimeType === 'image/webp') return { format: SaveFormat.WEBP, mimeType };
  return { format: SaveFormat.JPEG, mimeType: 'image/jpeg' };
}

/** The photo is the user's, who may not want the app to write into the library. */
async function keepInLibrary(uri: string): Promise<void> {
  try {
    if (await mayKeepPhotos()) await MediaLibrary.Asset.create(uri);
  } catch {
    // The photo still goes where the user wanted it.
  }
}

/** Since version 11 Android lets every app add photos; the package would ask all the same. */
async function mayKeepPhotos(): Promise<boolean> {
  if (operatingSystem === 'android' && Number(operatingSystemVersion) >= 30) return true;
  return (await MediaLibrary.requestPermissionsAsync(true)).granted;
}
