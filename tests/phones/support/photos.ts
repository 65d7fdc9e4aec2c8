import { Platform } from 'react-native';
import { storedFiles } from './files';
import { nativeModules } from './nativeModules';

interface Place {
  latitude: number;
  longitude: number;
}

let photo = { mimeType: 'image/jpeg', exif: {} };

/** Somebody chooses this photo whenever the app lets them. Without a place, the system hides it. */
export function choosePhoto(mimeType: string, place?: Place) {
  photo = { mimeType, exif: place ? exifOf(place) : HIDDEN_PLACE };
}

function exifOf({ latitude, longitude }: Place) {
  return {
    // Android gives signs and sides, iOS only the sides.
    GPSLatitude: Platform.OS === 'ios' ? Math.abs(latitude) : latitude,
    GPSLatitudeRef: latitude < 0 ? 'S' : 'N',
    GPSLongitude: Platform.OS === 'ios' ? Math.abs(longitude) : longitude,
    GPSLongitudeRef: longitude < 0 ? 'W' : 'E',
  };
}

/** Android blanks the place in the file, which then reads as numbers without a side. */
const HIDDEN_PLACE =
  Platform.OS === 'ios'
    ? {}
    : { GPSLatitude: 0, GPSLatitudeRef: '', GPSLongitude: 0, GPSLongitudeRef: '' };

/** As large as photos are: the storage service takes them in several pieces. */
export const contentOf = (mimeType: string) => mimeType.padEnd(600_000, '.');

const ENDINGS: Record<string, string> = { jpeg: 'jpg', png: 'png', webp: 'webp' };

function saveAnew(format: string): string {
  const uri = `file:///cache/ImageManipulator/anew.${ENDINGS[format]}`;
  storedFiles.set(uri, contentOf(`image/${format}`));
  return uri;
}

/** Of a cheap Android phone: its camera takes wider photos than its graphics chip can hold. */
const PHOTO_WIDTH = 4160;
const CHIP_WIDTH = 4096;

/** What the app adds to the phone's own photos. */
export const kept: string[] = [];
export const askToKeep = jest.fn(async () => ({ granted: true }));

/** The system ends the app behind its open camera, which stores the photo all the same. */
export function loseAppToCamera(uri: string) {
  takePicture.mockImplementationOnce(() => {
    storedFiles.set(uri, contentOf('image/jpeg'));
    return new Promise(() => {});
  });
}

/** What the user lets the app see, and what it has asked for. */
export const granted = new Set<string>();
export const askedFor: string[] = [];

const answer = async () => ({ canceled: false, assets: [{ uri: 'file:///picked', ...photo }] });

const takePicture = jest.fn(answer);
export const openLibrary = jest.fn(answer);

Object.assign(nativeModules, {
  PermissionsAndroid: {
    checkPermission: async (permission: string) => granted.has(permission),
    async requestPermission(permission: string) {
      askedFor.push(permission);
      return 'granted';
    },
  },
  ExponentImagePicker: {
    launchImageLibraryAsync: openLibrary,
    launchCameraAsync: takePicture,
    requestCameraPermissionsAsync: async () => ({ granted: true }),
  },
  ExpoImageManipulator: {
    manipulate: (_uri: string, { maxWidth }: { maxWidth: number }) => ({
      async renderAsync() {
        if (Math.min(PHOTO_WIDTH, maxWidth) > CHIP_WIDTH) throw new Error('Loading bitmap failed');
        return {
          saveAsync: async ({ format }: { format: string }) => ({ uri: saveAnew(format) }),
          release() {},
        };
      },
      release() {},
    }),
  },
  ExpoMediaLibraryNext: {
    Asset: class {
      static async create(uri: string) {
        kept.push(uri);
      }
    },
    Album: class {},
    Query: class {},
    requestPermissionsAsync: askToKeep,
  },
});
