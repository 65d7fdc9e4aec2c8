import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { textStyle } from '../textStyle';
import { AvatarImageView } from './pictures';

const { constant } = ApplicationConstraints;

export class UserLocationView {
  nameStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  dotStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  locationStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  timeAgoStyle = textStyle(colors.grayDark, fonts.medium, 13);
  avatarDimension = AvatarImageView.Dimension.medium;
  moreImage = images.moreIcon;
}

export class PostCell {
  descriptionStyle = textStyle(colors.primaryDarker, fonts.medium, 15);
  likeCountStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  commentCountStyle = textStyle(colors.grayDark, fonts.medium, 15);
  detailsButtonStyle = textStyle(colors.primaryDarker, fonts.bold, 17, 'center');
  contentBackgroundColor = colors.white;
  likeButtonActivityIndicatorColor = colors.primaryDarker;
  likedImage = images.likedIcon;
  likeImage = images.likeIcon;
  commentImage = images.commentIcon;
  shareImage = images.shareIcon;
}

/** A post's card with two banners over its photos. */
export class CatchCell extends PostCell {
  recordBackgroundColor = colors.yellowDark;
  recordImage = images.smallTrophyIcon;
  recordImageTintColor = colors.white;
  calendarBackgroundColor = colors.secondaryLight;
  calendarImage = images.smallCalendarIcon;
  calendarImageTintColor = colors.white;
}

export class FishingSpotCell {
  descriptionStyle = textStyle(colors.primaryDarker, fonts.medium, 15);
  ratingStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  dotStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  reviewCountStyle = textStyle(colors.primaryDarker, fonts.medium, 15);
  contentBackgroundColor = colors.white;
  ratingImage = images.starIcon;
}

export class FishingWaterCell {
  nameStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  ratingStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  detailsButtonStyle = textStyle(colors.primaryDarker, fonts.bold, 17, 'center');
  badgeImage = images.verifiedBadgeIcon;
  moreImage = images.moreIcon;
  contentBackgroundColor = colors.white;
  imageBackgroundColor = colors.grayLighter;
  imageBorderRadius = constant.x8;
  imageActivityIndicatorColor = colors.primaryDarker;
  ratingImage = images.starIcon;
}

export class BannerView {
  height = constant.x24;
  imageSize = constant.x16;
  borderRadius = constant.x16;
  textStyle = textStyle(colors.white, fonts.bold, 13);
}

/** The tiles of a profile's strips. */
export class HorizontalFeedsCell {
  backgroundColor = colors.grayLight;
  borderRadius = constant.x8;
  trophyImage = images.smallTrophyIcon;
  trophyImageTintColor = colors.white;
  descriptionTextStyle = textStyle(colors.primary, fonts.semiBold, 11);
  borderColor = colors.grayDarker;
  borderStyle = 'dashed' as const;
  borderWidth = constant.x1;
  addTextStyle = textStyle(colors.grayDarker, fonts.semiBold, 11, 'center');
}
