import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;
const { Style } = ComponentsStyle.LogoImageView;

export class AuthenticationStyle {
  static readonly instance = new AuthenticationStyle();

  readonly logoImageStyle = new Style(Style.Type.imageText, Style.Color.primary, Style.Size.big);
  readonly messageStyle = textStyle(colors.primaryDarker, fonts.regular, 18);

  readonly facebookImage = images.facebookIcon;
  readonly googleImage = images.googleIcon;
  readonly appleImage = images.appleIcon;
  readonly emailImage = images.mailIcon;

  readonly loginButtonModel = {
    messageStyle: textStyle(colors.primaryDarker, fonts.regular, 17),
    titleStyle: textStyle(colors.primaryDarker, fonts.bold, 17),
  };

  readonly layout = StyleSheet.create({
    // On the smallest phones there is more than fits.
    content: { flexGrow: 1 },
    column: { flexGrow: 1, justifyContent: 'center', marginHorizontal: constant.x16 },
    logo: { alignItems: 'center', marginBottom: constant.x24 },
    buttons: { gap: constant.x12, marginTop: constant.x24, marginBottom: constant.x12 },
    login: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: constant.x4,
    },
    loginButton: { height: constant.x44, justifyContent: 'center' },
  });
}
