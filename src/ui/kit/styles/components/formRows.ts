import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors, colorWithAlpha } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { textStyle } from '../textStyle';

const { constant } = ApplicationConstraints;

export class TitleInputView {
  height = constant.x44;
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  inputStyle = textStyle(colors.grayDarker, fonts.bold, 17);
  accessoryStyle = textStyle(colors.grayDarker, fonts.bold, 17);
  inputPlaceholderTextColor = colors.grayDarker;
  accessoryViewWidth = constant.x100;
  accessoryViewBorderColor = colors.gray;
  accessoryViewBorderWidth = constant.xHairline;
  accessoryViewBorderRadius = constant.x8;
}

export class TitleSwitchView {
  height = constant.x44;
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  subtitleStyle = textStyle(colors.grayDarker, fonts.regular, 13);
  activityIndicatorColor = colors.primaryDarker;
  enabledSwitchBackgroundColor = colors.greenLight;
  disabledSwitchBackgroundColor = colors.gray;
  switchThumbColor = colors.white;
}

export class TitleDateTimePickerView {
  height = constant.x44;
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  valueStyle = textStyle(colors.grayDarker, fonts.bold, 17, 'center');
  textContainerViewBorderColor = colors.gray;
  textContainerViewBorderWidth = constant.xHairline;
  textContainerViewBorderRadius = constant.x8;
}

export class LocationVisibilityView {
  backgroundColor = colors.white;
  titleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  disabledTitleStyle = textStyle(colors.grayDarker, fonts.semiBold, 15);
  imageWidth = constant.x32;
  imageHeight = constant.x32;
  checkmarkSize = constant.x20;
  selectedCheckmarkImage = images.selectedCheckmarkIcon;
  unselectedCheckmarkImage = images.unselectedCheckmarkIcon;
  actionHeight = constant.x50;
  revealImage = images.showFillIcon;
  hideImage = images.lockFillIcon;
}

export class AddImagesView {
  backgroundColor = colors.white;
  disclaimerTextStyle = textStyle(colors.grayDarker, fonts.semiBold, 13);
}

export class AddImageView {
  borderColor = colors.grayDarker;
  borderStyle = 'dashed' as const;
  borderWidth = constant.x1;
  borderRadius = constant.x8;
  imageBackgroundColor = colors.grayLighter;
  addImage = images.cameraIcon;
  addTextStyle = textStyle(colors.grayDarker, fonts.semiBold, 11);
  deleteImage = images.deleteIcon;
}

export class SearchTextDisclosureView {
  backgroundColor = colors.white;
  containerHeight = constant.x44;
  titleStyle = textStyle(colors.grayDarker, fonts.medium, 15);
  highlightedTitleStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
  searchImage = images.searchIcon;
  disclosureImage = images.disclosureIcon;
}

export class TitleSpeciesView {
  backgroundColor = colors.white;
}

export class TitleMapView {
  backgroundColor = colors.white;
  borderRadius = constant.x4;
  mapHeight = constant.x176;
  secretLocationImage = images.lockIcon;
  secretLocationBackgroundColor = colors.secondaryLight;
  visibleLocationImage = images.eyeIcon;
  visibleLocationBackgroundColor = colors.greenLight;
  emptyStateBackgroundColor = colorWithAlpha(colors.grayDarker, 0.9);
  emptyStateImage = images.whiteLocationPinIcon;
  emptyStateImageSize = constant.x32;
  emptyStateTextStyle = textStyle(colors.white, fonts.bold, 15);
}
