import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { colors, fonts, images } = ApplicationStyle;
const { constant } = ApplicationConstraints;

export class ChooseLocationStyle {
  static readonly instance = new ChooseLocationStyle();

  readonly targetImage = images.targetIcon;
  readonly targetImageSize = constant.x50;

  readonly option = {
    backgroundColor: colors.white,
    imageSize: constant.x40,
    imageBorderRadius: constant.x8,
    imageBackgroundColor: colors.grayLighter,
    activityIndicatorColor: colors.primaryDarker,
    badgeImage: images.verifiedBadgeIcon,
    badgeSize: constant.x16,
    titleStyle: textStyle(colors.grayDarker, fonts.medium, 15),
    highlightedTitleStyle: textStyle(colors.primaryDarker, fonts.semiBold, 15),
    distanceStyle: textStyle(colors.secondary, fonts.medium, 15),
    recommendedBackgroundColor: colors.greenLight,
    recommendedBorderRadius: constant.x10,
    recommendedStyle: textStyle(colors.white, fonts.medium, 15),
    selectedCheckmarkImage: images.selectedCheckmarkIcon,
    unselectedCheckmarkImage: images.unselectedCheckmarkIcon,
    checkmarkSize: constant.x20,
  };
}
