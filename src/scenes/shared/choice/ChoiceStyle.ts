/*
 * Holds the text styles, images and layout for choosing from a list. Everything is built once,
 * when the module loads, and is read through the one shared instance. A selected title changes its
 * colour and keeps its weight, a found one changes both, and a found subtitle becomes bolder in
 * the same colour.
 */
import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;
const separator = ComponentsStyle.instance.separatorCell();

export class ChoiceStyle {
  /**
   * Created while the class is still being defined, so the constants above it must already have
   * their values.
   */
  static readonly instance = new ChoiceStyle();

  readonly titleStyle = textStyle(colors.grayDarker, fonts.semiBold, 15);
  readonly selectedTitleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  readonly foundTitleStyle = textStyle(colors.primaryDarker, fonts.extraBold, 15);
  readonly subtitleStyle = textStyle(colors.grayDarker, fonts.regular, 13);
  readonly foundSubtitleStyle = textStyle(colors.grayDarker, fonts.bold, 13);
  readonly selectedImage = images.selectedCheckmarkIcon;
  readonly unselectedImage = images.unselectedCheckmarkIcon;

  /**
   * The row has a minimum height instead of a fixed one, so larger text can make it grow. Its
   * bottom border takes the separator's height and colour, and so follows any change to them.
   */
  readonly layout = StyleSheet.create({
    search: { marginHorizontal: constant.x16, marginVertical: constant.x8 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: constant.x8,
      minHeight: constant.x50,
      paddingHorizontal: constant.x16,
      paddingVertical: constant.x8,
      backgroundColor: colors.white,
      borderBottomWidth: separator.height,
      borderBottomColor: separator.color,
    },
    badge: { width: constant.x16, height: constant.x16 },
    texts: { flex: 1 },
    mark: { width: constant.x20, height: constant.x20 },
  });
}
