import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { textStyle } from '../textStyle';

export class FlatList {
  backgroundColor = colors.grayLightest;
  activityIndicatorColor = colors.primaryDarker;
  noMoreItemsStyle = textStyle(colors.gray, fonts.regular, 13);
  errorStyle = textStyle(colors.secondaryLight, fonts.regular, 15);
}

export class SeparatorCell {
  color = colors.gray;
  height = ApplicationConstraints.constant.xHairline;
}

export class TextDisclosureCell {
  backgroundColor = colors.white;
  textStyle = textStyle(colors.primaryDarker, fonts.medium, 15);
  destructiveTextStyle = textStyle(colors.secondary, fonts.medium, 15);
  disclosureImage = images.disclosureIcon;
  activityIndicatorColor = colors.primaryDarker;
}

export class SectionTitleCell {
  backgroundColor = colors.transparent;
  titleStyle = textStyle(colors.grayDark, fonts.medium, 15);
}
