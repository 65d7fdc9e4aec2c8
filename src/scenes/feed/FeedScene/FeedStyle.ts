import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;
const { Dimension } = ComponentsStyle.AvatarImageView;
const { Color, Size, Type } = ComponentsStyle.LogoImageView.Style;

export class FeedStyle {
  static readonly instance = new FeedStyle();

  readonly navigationView = {
    backgroundColor: colors.white,
    separatorColor: colors.gray,
    logoImageStyle: new ComponentsStyle.LogoImageView.Style(
      Type.imageText,
      Color.primary,
      Size.medium,
    ),
    bestCatchesImage: images.smallBadgeIcon,
    activeUsersImage: images.mediumUsersIcon,
  };

  readonly updatesBannerView = { backgroundColor: colors.primaryDarker };

  readonly announcementsView = {
    backgroundColor: colors.white,
    separatorColor: colors.gray,
    pageIndicatorBackgroundColor: colors.transparent,
    pageIndicatorSelectedPageColor: colors.primaryLight,
    pageIndicatorUnselectedPageColor: colors.gray,
  };

  readonly announcementView = {
    titleStyle: textStyle(colors.secondaryLight, fonts.semiBold, 15),
    subtitleStyle: textStyle(colors.grayDarker, fonts.medium, 13),
    defaultAnnouncementImage: images.defaultAnnouncementIcon,
    disclosureImage: images.disclosureIcon,
    disclosureImageTintColor: colors.primaryDark,
  };

  readonly activeUsersView = {
    backgroundColor: colors.white,
    separatorColor: colors.gray,
    titleStyle: textStyle(colors.primaryDarker, fonts.medium, 15),
    activeUsersImage: images.disclosureIcon,
    imageTintColor: colors.primaryDark,
  };

  readonly activeUserCell = {
    nameStyle: textStyle(colors.primaryDarker, fonts.medium, 13, 'center'),
    avatarDimension: Dimension.large,
  };

  readonly floatingButton = {
    image: images.shareIcon,
    imageTintColor: colors.white,
    imageBackgroundColor: colors.primaryDarker,
    imageBorderRadius: constant.x25,
    textStyle: textStyle(colors.white, fonts.semiBold, 15),
    textBackgroundColor: colors.primaryDarker,
  };

  readonly layout = StyleSheet.create({
    content: { flex: 1 },
    banner: { position: 'absolute', top: constant.x8, alignSelf: 'center' },
  });
}
