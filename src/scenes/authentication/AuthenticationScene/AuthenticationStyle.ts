import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;
const { Style } = ComponentsStyle.LogoImageView;

export class AuthenticationStyle {
  static readonly instance = new AuthenticationStyle();

  readonly logoImageStyle = new Style(Style.Type.imageText, Style.Color.primary, Style.Size.big);
  readonly messageStyle = textStyle(colors.primaryDarker, fonts.regular, 18);
  readonly loginMessageStyle = textStyle(colors.primaryDarker, fonts.regular, 17);
  readonly loginTitleStyle = textStyle(colors.primaryDarker, fonts.bold, 17);
}
