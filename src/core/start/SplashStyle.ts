import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';

const { colors } = ApplicationStyle;
const { constant } = ApplicationConstraints;
const { Style } = ComponentsStyle.LogoImageView;

export class SplashStyle {
  static readonly instance = new SplashStyle();

  readonly logoImageStyle = new Style(Style.Type.imageText, Style.Color.primary, Style.Size.big);
  readonly activityIndicatorColor = colors.primaryDarker;

  readonly layout = StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.white,
    },
    below: {
      position: 'absolute',
      top: '50%',
      start: constant.x32,
      end: constant.x32,
      marginTop: this.logoImageStyle.height() / 2 + constant.x32,
      alignItems: 'center',
      gap: constant.x32,
    },
  });
}
