import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts, images } = ApplicationStyle;
const { constant } = ApplicationConstraints;

export class MainStyle {
  static readonly instance = new MainStyle();

  readonly backgroundColor = colors.white;

  readonly tabView = {
    viewHeight: ApplicationConstraints.tabBarViewHeight(),
    backgroundColor: colors.white,
    separatorColor: colors.gray,
    separatorHeight: constant.xHairline,
    feedImage: images.feedTabIcon,
    fishingWatersImage: images.fishingWatersTabIcon,
    addImage: images.addTabIcon,
    notificationsImage: images.notificationsTabIcon,
    profileImage: images.profileTabIcon,
  };

  readonly tabActionView = {
    imageSize: constant.x24,
    imageTintColor: colors.gray,
    selectedImageTintColor: colors.primaryDarker,
    titleStyle: textStyle(colors.gray, fonts.semiBold, 13, 'center'),
    selectedTitleStyle: textStyle(colors.primaryDarker, fonts.semiBold, 13, 'center'),
    dotSize: constant.x8,
    dotColor: colors.secondary,
  };

  readonly layout = StyleSheet.create({
    tabs: { flex: 1 },
  });
}
