import { Dimensions, PixelRatio } from 'react-native';

export function screenWidth(): number {
  return Dimensions.get('window').width;
}

export function screenHeight(): number {
  return Dimensions.get('window').height;
}

/** The thinnest line there is. */
export function hairline(): number {
  return 1 / PixelRatio.get();
}
