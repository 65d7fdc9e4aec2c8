import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

export class LoginStyle {
  static readonly instance = new LoginStyle();

  readonly forgotPasswordCellModel = StyleSheet.create({
    // Taller than its text, for the finger: so it reaches into the gaps around it.
    buttonStyle: {
      alignSelf: 'flex-end',
      justifyContent: 'center',
      height: constant.x44,
      marginHorizontal: constant.x16,
      marginTop: -constant.x12,
      marginBottom: -constant.x4,
    },
    titleStyle: textStyle(colors.primaryDarker, fonts.semiBold, 16),
  });
}
