import type { ImageRequireSource } from 'react-native';

/** A picture of the app, or the address of a remote or local file. */
export type PictureSource = ImageRequireSource | { uri: string };

export type PictureResizeMode = 'cover' | 'contain' | 'center';

export class CompoundImage {
  constructor(
    public source: PictureSource,
    public resizeMode: PictureResizeMode = 'cover',
  ) {}
}
