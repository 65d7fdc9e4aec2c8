import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;

export class MyExperiencesStyle {
  static readonly instance = new MyExperiencesStyle();

  readonly experienceCell = {
    backgroundColor: colors.white,
    pointsStyle: textStyle(colors.primaryDarker, fonts.semiBold, 13),
    textStyle: textStyle(colors.primaryDarker, fonts.regular, 15),
    boldTextStyle: textStyle(colors.primaryDarker, fonts.semiBold, 15),
    timeAgoStyle: textStyle(colors.grayDarker, fonts.regular, 13),
  };
}
