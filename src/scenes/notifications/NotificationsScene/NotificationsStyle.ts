import { StyleSheet } from 'react-native';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;

export class NotificationsStyle {
  static readonly instance = new NotificationsStyle();

  readonly notificationsCell = {
    backgroundColor: colors.white,
    textStyle: textStyle(colors.primaryDarker, fonts.regular, 15),
    nameStyle: textStyle(colors.primaryDarker, fonts.semiBold, 15),
    timeAgoStyle: textStyle(colors.grayDarker, fonts.regular, 13),
    avatarDimension: ComponentsStyle.AvatarImageView.Dimension.medium,
    picture: {
      imageBackgroundColor: colors.grayLighter,
      activityIndicatorColor: colors.primaryDarker,
      borderRadius: constant.x4,
    },
    waterPlaceholder: {
      image: new CompoundImage(images.fishingWatersTabIcon, 'center'),
      tintColor: colors.primaryDarker,
    },
  };

  readonly layout = StyleSheet.create({
    content: { flex: 1, backgroundColor: colors.grayLightest },
  });
}
