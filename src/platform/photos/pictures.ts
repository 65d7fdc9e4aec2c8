import type { ImageRequireSource } from 'react-native';

type Pictures = Record<string, ImageRequireSource>;

/** Phones choose the file that fits their display by themselves. */
export function sharpPictures<Table extends Pictures>(pictures: Table): Table {
  return pictures;
}
