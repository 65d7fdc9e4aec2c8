import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;
const { Dimension } = ComponentsStyle.AvatarImageView;
const { Color, Size, Type } = ComponentsStyle.LogoImageView.Style;

export class FeedStyle {
  static readonly instance = new FeedStyle();

  readonly logo = new ComponentsStyle.LogoImageView.Style(
    Type.imageText,
    Color.primary,
    Size.medium,
  );

  readonly announcementTitle = textStyle(colors.secondaryLight, fonts.semiBold, 15);
  readonly announcementSubtitle = textStyle(colors.grayDarker, fonts.medium, 13);

  readonly activeUsersTitle = textStyle(colors.primaryDarker, fonts.medium, 15);
  readonly activeUserName = textStyle(colors.primaryDarker, fonts.medium, 13, 'center');
  readonly activeUserAvatar = Dimension.large;

  readonly invitation = textStyle(colors.white, fonts.semiBold, 15);
}
