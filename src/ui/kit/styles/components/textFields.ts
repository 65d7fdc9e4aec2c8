import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { textStyle } from '../textStyle';

const { constant } = ApplicationConstraints;

/** What the two text fields of a form have in common. */
class InputTextField {
  titleStyle = textStyle(colors.grayDarker, fonts.medium, 11);
  textStyle = textStyle(colors.primaryDarker, fonts.regular, 15);
  errorStyle = textStyle(colors.secondaryLight, fonts.regular, 11);
  placeholderTextColor = colors.grayDarker;
  backgroundColor = colors.white;
  normalBorderColor = colors.gray;
  errorBorderColor = colors.secondaryLight;
  borderWidth = constant.xHairline;
  borderRadius = constant.x8;
  height = constant.x44;
  normalCheckmarkImage = images.normalCheckIcon;
  errorCheckmarkImage = images.errorCheckIcon;
}

export class PrimaryInputTextField extends InputTextField {
  disabledTextStyle = textStyle(colors.grayDarker, fonts.regular, 15);
  disabledCheckmarkImage = images.disabledCheckIcon;
}

export class PrimarySecureInputTextField extends InputTextField {
  hideImage = images.hideIcon;
  showImage = images.showIcon;
}

export class SearchInputTextField {
  textStyle = textStyle(colors.primaryDarker, fonts.regular, 15);
  placeholderTextColor = colors.grayDarker;
  backgroundColor = colors.white;
  borderColor = colors.gray;
  borderWidth = constant.xHairline;
  borderRadius = constant.x8;
  height = constant.x44;
  searchImage = images.searchIcon;
}
