import { Image, type ImageRequireSource, PixelRatio } from 'react-native';

type Pictures = Record<string, ImageRequireSource>;

interface PictureFile {
  uri: string;
  width: number;
  height: number;
}

/** In ms after the start, which is not to wait for them. */
const REST = 5_000;

/** A browser is given the smallest file of each picture, which looks blurred on a fine display. */
export function sharpPictures<Table extends Pictures>(pictures: Table): Table {
  keepForLater(pictures);
  const density = Math.min(Math.ceil(PixelRatio.get()), 3);
  if (density === 1) return pictures;
  for (const picture of Object.values<unknown>(pictures)) {
    if (isPictureFile(picture)) picture.uri = picture.uri.replace(/(?=\.png$)/, `@${density}x`);
  }
  return pictures;
}

/** As on phones, they are to show at once, and without a connection. */
function keepForLater(pictures: Pictures) {
  const load = async () => {
    for (const picture of Object.values<unknown>(pictures)) {
      // One after another: all at once, they would hold up everything else on a weak line.
      if (isPictureFile(picture)) await Image.prefetch(picture.uri).catch(() => {});
    }
  };
  globalThis.addEventListener?.('load', () => setTimeout(() => void load(), REST));
}

export function isPictureFile(picture: unknown): picture is PictureFile {
  return typeof picture === 'object' && picture !== null && 'uri' in picture;
}
