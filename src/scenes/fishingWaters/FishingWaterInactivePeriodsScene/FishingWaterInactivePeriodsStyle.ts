/*
 * Holds the colours and fonts of an inactive period's cell; its spacing is kept beside the cell.
 * The three texts share one size and differ in colour or weight.
 */
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;

export class FishingWaterInactivePeriodsStyle {
  static readonly instance = new FishingWaterInactivePeriodsStyle();

  readonly cell = {
    backgroundColor: colors.white,
    titleStyle: textStyle(colors.primaryDarker, fonts.semiBold, 13),
    descriptionStyle: textStyle(colors.grayDarker, fonts.medium, 13),
    closedTextStyle: textStyle(colors.secondaryLight, fonts.semiBold, 13),
  };
}
