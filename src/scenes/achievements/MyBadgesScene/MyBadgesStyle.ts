import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts } = ApplicationStyle;

export class MyBadgesStyle {
  static readonly instance = new MyBadgesStyle();

  readonly avatarDimension = ComponentsStyle.AvatarImageView.Dimension.big;

  readonly experienceGrid = {
    columns: 3,
    titleStyle: textStyle(colors.primaryDark, fonts.semiBold, 13, 'center'),
  };

  readonly levelsGrid = {
    columns: 4,
    titleStyle: textStyle(colors.grayDarker, fonts.semiBold, 11, 'center'),
    achievedTitleStyle: textStyle(colors.primaryDarker, fonts.semiBold, 11, 'center'),
  };
}
