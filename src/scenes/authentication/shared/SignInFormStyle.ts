import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';

const { constant } = ApplicationConstraints;

export class SignInFormStyle {
  static readonly instance = new SignInFormStyle();

  readonly layout = StyleSheet.create({
    // The footer stands at the end of the screen, or of the form where that is longer.
    content: { flexGrow: 1 },
    rows: { flexGrow: 1, gap: constant.x16, paddingVertical: constant.x16 },
    row: { marginHorizontal: constant.x16 },
  });
}
