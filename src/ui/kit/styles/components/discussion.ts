import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { textStyle } from '../textStyle';
import { AvatarImageView } from './pictures';

const { constant } = ApplicationConstraints;

export class CommentView {
  nameStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  textStyle = textStyle(colors.primaryDarker, fonts.regular, 15);
  timeAgoStyle = textStyle(colors.grayDarker, fonts.regular, 13);
  avatarDimension = AvatarImageView.Dimension.medium;
  moreActivityIndicatorColor = colors.primaryDarker;
  moreImage = images.moreIcon;
}

export class CommentInputView {
  textStyle = textStyle(colors.primaryDarker, fonts.regular, 15);
  placeholderTextColor = colors.grayDarker;
  backgroundColor = colors.white;
  borderColor = colors.gray;
  borderWidth = constant.xHairline;
  borderRadius = constant.x8;
  height = constant.x44;
  sendImage = images.sendIcon;
  sendActivityIndicatorColor = colors.primaryDarker;
  enabledSendImageTintColor = colors.primaryDarker;
  disabledSendImageTintColor = colors.grayDarker;
  avatarDimension = AvatarImageView.Dimension.small;
}

/** Where there is no comment yet. */
export class FirstCommentButton {
  titleStyle = textStyle(colors.grayDarker, fonts.medium, 15, 'center');
  backgroundColor = colors.white;
  borderColor = colors.grayDarker;
  borderStyle = 'dashed' as const;
  borderRadius = constant.x4;
  borderWidth = constant.x1;
}

export class ReviewView {
  nameStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  textStyle = textStyle(colors.primaryDarker, fonts.regular, 15);
  timeAgoStyle = textStyle(colors.grayDarker, fonts.regular, 13);
  ratingStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  avatarDimension = AvatarImageView.Dimension.medium;
  ratingImage = images.starIcon;
  moreActivityIndicatorColor = colors.primaryDarker;
  moreImage = images.moreIcon;
  imageBackgroundColor = colors.grayLighter;
  imageActivityIndicatorColor = colors.white;
  imageBorderRadius = constant.x8;
  imageSize = constant.x50;
}

export class AddReviewView {
  titleStyle = textStyle(colors.grayDarker, fonts.medium, 15);
  borderColor = colors.grayDarker;
  borderStyle = 'dashed' as const;
  borderRadius = constant.x4;
  borderWidth = constant.x1;
  ratingCount = 5;
  ratingImage = images.mediumStarIcon;
  ratingImageTintColor = colors.gray;
}
