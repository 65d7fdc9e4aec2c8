import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors, colorWithAlpha } from '../colors';
import { fonts } from '../fonts';
import { textStyle } from '../textStyle';

const { constant } = ApplicationConstraints;

export class ActionAlert {
  backgroundColor = colorWithAlpha(colors.primaryDarker, 0.75);
  containerBackgroundColor = colors.white;
  containerBorderRadius = constant.x8;
  separatorColor = colors.gray;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15, 'left');
  messageStyle = textStyle(colors.grayDarker, fonts.regular, 15, 'left');
  destructiveActionStyle = textStyle(colors.secondary, fonts.semiBold, 15, 'center');
  normalActionStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15, 'center');
  cancelActionStyle = textStyle(colors.grayDarker, fonts.semiBold, 15, 'center');
  actionBackgroundColor = colors.transparent;
}

export class ActionSheet {
  backgroundColor = colorWithAlpha(colors.primaryDarker, 0.75);
  containerBackgroundColor = colors.white;
  containerBorderRadius = constant.x8;
  separatorColor = colors.gray;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15, 'left');
  messageStyle = textStyle(colors.grayDarker, fonts.regular, 15, 'left');
  normalActionStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15, 'center');
  cancelActionStyle = textStyle(colors.grayDarker, fonts.semiBold, 15, 'center');
  imageTintColor = colors.primaryDarker;
  actionBackgroundColor = colors.transparent;
  cancelActionBorderRadius = constant.x8;
  cancelActionBackgroundColor = colors.white;
}
