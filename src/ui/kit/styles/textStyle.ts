import type { TextStyle } from 'react-native';

/** Android's extra room above and below a line is off, so that both platforms align alike. */
export function textStyle(
  color: string,
  fontFamily: string,
  fontSize: number,
  textAlign?: 'left' | 'center' | 'right',
): TextStyle {
  return {
    color,
    fontFamily,
    fontSize,
    includeFontPadding: false,
    ...(textAlign && { textAlign }),
  };
}
