/*
 * Defines the look of the week cell in one shared instance: text styles, the button's style and
 * the layout.
 */
import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { outlinedButton } from '@/ui/kit/styles/outlinedButton';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

export class FishingWaterScheduleStyle {
  static readonly instance = new FishingWaterScheduleStyle();

  readonly dayStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);

  /**
   * The background comes after the spread, so it wins over one set in outlinedButton.
   */
  readonly button = { ...outlinedButton, backgroundColor: colors.transparent };
  readonly buttonTitleStyle = textStyle(colors.primaryDarker, fonts.bold, 15, 'center');

  /**
   * The day title takes all the width that is left, which pushes the hours to the end of the row.
   * A minimum height, not a fixed one, lets a row grow with larger text.
   */
  readonly layout = StyleSheet.create({
    week: { gap: constant.x16, paddingVertical: constant.x16 },
    day: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: constant.x16,
      minHeight: constant.x44,
      paddingHorizontal: constant.x16,
    },
    dayTitle: { flex: 1 },
    button: { height: constant.x44, marginHorizontal: constant.x16 },
  });
}
