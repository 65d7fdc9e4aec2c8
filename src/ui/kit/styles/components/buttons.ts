import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { textStyle } from '../textStyle';

const { constant } = ApplicationConstraints;

export class PrimaryLargeButton {
  titleStyle = textStyle(colors.white, fonts.bold, 17, 'center');
  backgroundColor = colors.primaryDarker;
  disabledBackgroundColor = colors.gray;
  activityIndicatorColor = colors.white;
  borderRadius = constant.x8;
  height = constant.x44;
}

export class PrimaryLargeErrorButton {
  titleStyle = textStyle(colors.white, fonts.bold, 17, 'center');
  errorStyle = textStyle(colors.secondaryLight, fonts.medium, 13);
  backgroundColor = colors.white;
  buttonBackgroundColor = colors.primaryDarker;
  buttonDisabledBackgroundColor = colors.gray;
  buttonActivityIndicatorColor = colors.white;
  buttonBorderRadius = constant.x8;
  buttonHeight = constant.x44;
}

export class PrimaryLargeImageTitleButton {
  titleStyle = textStyle(colors.primaryDarker, fonts.bold, 17, 'center');
  height = constant.x44;
}

export class TabView {
  backgroundColor = colors.white;
  separatorColor = colors.gray;
  selectedActionStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15, 'center');
  actionStyle = textStyle(colors.gray, fonts.medium, 15, 'center');
  actionBackgroundColor = colors.transparent;
}
