import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { narrowOutlinedButton, outlinedButton } from '../outlinedButton';
import { textStyle } from '../textStyle';
import { AvatarImageView } from './pictures';

const { constant } = ApplicationConstraints;

export class TitleValueView {
  height = constant.x44;
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  valueStyle = textStyle(colors.grayDarker, fonts.semiBold, 15);
}

export class TitleSubtitleView {
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDark, fonts.bold, 15);
  subtitleStyle = textStyle(colors.primaryDark, fonts.medium, 15);
}

export class SpeciesView {
  width = constant.x88;
  height = constant.x50;
  backgroundColor = colors.white;
  borderColor = colors.primaryDarker;
  borderWidth = constant.x1;
  borderRadius = constant.x4;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 9);
  imageWidth = constant.x64;
  imageHeight = constant.x32;
}

export class SpeciesListView {
  backgroundColor = colors.white;
}

export class SpeciesListViewCell {
  titleStyle = textStyle(colors.primaryDarker, fonts.medium, 13);
}

export class UserCell {
  backgroundColor = colors.white;
  avatarDimension = AvatarImageView.Dimension.medium;
  nameStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  usernameStyle = textStyle(colors.grayDarker, fonts.semiBold, 15);
  pointsStyle = textStyle(colors.primaryDarker, fonts.medium, 13);
  rankStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  foundNameStyle = textStyle(colors.grayDarker, fonts.semiBold, 15);
  foundTextStyle = textStyle(colors.primaryDarker, fonts.extraBold, 15);
  buttonTitleStyle = textStyle(colors.primaryDarker, fonts.bold, 13, 'center');
  buttonBorderColor = colors.primaryDarker;
  buttonActivityIndicatorColor = colors.primaryDarker;
}

export class FollowCell {
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.bold, 13);
  // Three of them stand side by side on a narrow phone.
  button = {
    ...outlinedButton,
    imageTintColor: colors.primaryDarker,
    imageMarginEnd: constant.x4,
  };
  followTitleStyle = textStyle(colors.white, fonts.bold, 13);
  followButton = { backgroundColor: colors.primaryDarker, activityIndicatorColor: colors.white };
  ratingImage = images.starIcon;
  shareImage = images.shareIcon;
}

export class WaterNameCell {
  backgroundColor = colors.white;
  badgeImage = images.verifiedBadgeIcon;
  nameStyle = textStyle(colors.grayDarker, fonts.semiBold, 15);
  foundTextStyle = textStyle(colors.primaryDarker, fonts.extraBold, 15);
}

export class ServiceCell {
  backgroundColor = colors.white;
  nameStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  descriptionStyle = textStyle(colors.primaryDarker, fonts.medium, 13);
  priceBackgroundColor = colors.primaryDarker;
}

export class LinkCell {
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  subtitleStyle = textStyle(colors.primaryDarker, fonts.medium, 13);
  buttonHeight = constant.x32;
  buttonTitleStyle = textStyle(colors.primaryDarker, fonts.bold, 13);
  buttonImageTintColor = colors.primaryDarker;
  button = narrowOutlinedButton;
}

export class CurrentLevelCell {
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 13);
  pointsTextStyle = textStyle(colors.primaryDarker, fonts.regular, 13, 'right');
  progressColor = colors.gold;
  progressUnfilledColor = colors.grayLight;
  progressHeight = constant.x4;
}

export class PermissionBannerView {
  backgroundColor = colors.white;
  separatorColor = colors.gray;
  image = images.warningIcon;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  subtitleStyle = textStyle(colors.grayDarker, fonts.medium, 13);
  buttonTitleStyle = textStyle(colors.primaryDarker, fonts.bold, 13);
  button = narrowOutlinedButton;
}
