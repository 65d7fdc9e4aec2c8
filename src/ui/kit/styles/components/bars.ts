import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { textStyle } from '../textStyle';

export class NavigationView {
  /** Two lines leave some air in the bar, and the commas under letters stay whole. */
  titleStyle = {
    ...textStyle(colors.primaryDarker, fonts.semiBold, 18, 'center'),
    lineHeight: 24,
  };
  viewHeight = ApplicationConstraints.navigationBarHeight();
  backgroundColor = colors.white;
  separatorColor = colors.gray;
  backButtonImage = images.backArrowIcon;
  badgeImage = images.verifiedBadgeIcon;
}

export class NoInternetConnectionView {
  backgroundColor = colors.secondaryLight;
  textStyle = textStyle(colors.white, fonts.regular, 15);
}

export class AuthenticationFooterView {
  messageStyle = textStyle(colors.primaryDarker, fonts.medium, 15, 'center');
  actionStyle = textStyle(colors.primaryDarker, fonts.bold, 15, 'center');
}
