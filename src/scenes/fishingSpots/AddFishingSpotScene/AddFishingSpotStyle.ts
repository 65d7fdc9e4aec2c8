import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

export class AddFishingSpotStyle {
  static readonly instance = new AddFishingSpotStyle();

  readonly disclaimerStyle = textStyle(colors.primaryDarker, fonts.regular, 15);

  readonly layout = StyleSheet.create({
    disclaimer: { marginHorizontal: constant.x16, marginVertical: constant.x8 },
  });
}
