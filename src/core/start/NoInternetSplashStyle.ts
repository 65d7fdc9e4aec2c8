import { StyleSheet } from 'react-native';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;

export class NoInternetSplashStyle {
  static readonly instance = new NoInternetSplashStyle();

  readonly noInternetConnectionTextStyle = textStyle(
    colors.primaryDarker,
    fonts.regular,
    15,
    'center',
  );

  readonly layout = StyleSheet.create({
    button: { alignSelf: 'stretch' },
  });
}
