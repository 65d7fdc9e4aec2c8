import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;
const { constant } = ApplicationConstraints;

export class FeedDetailsStyle {
  static readonly instance = new FeedDetailsStyle();

  readonly noCommentsTitle = textStyle(colors.grayDarker, fonts.medium, 15, 'center');

  readonly noCommentsButton = {
    backgroundColor: colors.white,
    borderColor: colors.grayDarker,
    borderStyle: 'dashed' as const,
    borderRadius: constant.x4,
    borderWidth: constant.x1,
  };

  readonly layout = StyleSheet.create({
    noComments: { paddingVertical: constant.x8 },
  });
}
