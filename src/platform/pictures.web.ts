import { type ImageRequireSource, PixelRatio } from 'react-native';

type Pictures = Record<string, ImageRequireSource>;

interface PictureFile {
  uri: string;
  width: number;
  height: number;
}

/** A browser is given the smallest file of each picture, which looks blurred on a fine display. */
export function sharpPictures<Table extends Pictures>(pictures: Table): Table {
  const density = Math.min(Math.ceil(PixelRatio.get()), 3);
  if (density === 1) return pictures;
  for (const picture of Object.values<unknown>(pictures)) {
    if (isPictureFile(picture)) picture.uri = picture.uri.replace(/(?=\.png$)/, `@${density}x`);
  }
  return pictures;
}

export function isPictureFile(picture: unknown): picture is PictureFile {
  return typeof picture === 'object' && picture !== null && 'uri' in picture;
}
