export interface PickPhotosOptions {
  /** At least 1. */
  limit: number;
  /** Of the pictures, from 0 to 1. */
  quality: number;
  /** Of the chooser, where the system lets an app name it. */
  title: string;
}

export interface TakePhotoOptions {
  facing: 'back' | 'front';
  quality: number;
  title: string;
}

/** The picture itself no longer holds the time and place; they were read before. */
export interface PickedPhoto {
  uri: string;
  mimeType: string | null;
  /** ISO 8601. */
  takenAt: string | null;
  latitude: number | null;
  longitude: number | null;
}
