import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;
const { constant } = ApplicationConstraints;
const { Style } = ComponentsStyle.LogoImageView;

export class SplashStyle {
  static readonly instance = new SplashStyle();

  readonly backgroundColor = colors.white;
  readonly logoImageStyle = new Style(Style.Type.imageText, Style.Color.primary, Style.Size.big);
  readonly activityIndicatorColor = colors.primaryDarker;
  readonly noInternetConnectionTextStyle = textStyle(
    colors.primaryDarker,
    fonts.regular,
    15,
    'center',
  );
  readonly spacing = constant.x32;
}
