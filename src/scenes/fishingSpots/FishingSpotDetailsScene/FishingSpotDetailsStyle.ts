/*
 * Holds the text styles of the author sentence and the margins of its row. The name differs from
 * the words around it by its heavier font alone.
 */
import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

export class FishingSpotDetailsStyle {
  static readonly instance = new FishingSpotDetailsStyle();

  /**
   * Apart from `layout`, since the presenter puts these styles into the pieces of text, while the
   * scene uses only the layout.
   */
  readonly author = {
    textStyle: textStyle(colors.primaryDarker, fonts.regular, 15),
    nameStyle: textStyle(colors.primaryDarker, fonts.semiBold, 15),
  };

  readonly layout = StyleSheet.create({
    author: { marginHorizontal: constant.x16, marginVertical: constant.x8 },
  });
}
