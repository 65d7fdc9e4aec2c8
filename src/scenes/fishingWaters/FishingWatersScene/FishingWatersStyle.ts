import { StyleSheet } from 'react-native';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { narrowOutlinedButton, outlinedButton } from '@/ui/kit/styles/outlinedButton';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;

export class FishingWatersStyle {
  static readonly instance = new FishingWatersStyle();

  readonly navigationView = {
    backgroundColor: colors.white,
    separatorColor: colors.gray,
    titleStyle: textStyle(colors.primaryDarker, fonts.semiBold, 19, 'center'),
    searchImage: images.searchIcon,
    mapImage: images.mediumMapIcon,
    imageTintColor: colors.primaryDarker,
  };

  readonly headerView = {
    backgroundColor: colors.white,
    separatorColor: colors.gray,
  };

  readonly publicHeaderView = {
    filterImage: images.filterIcon,
    sortImage: images.sortIcon,
    buttonTitleStyle: textStyle(colors.primaryDarker, fonts.bold, 13),
    button: outlinedButton,
  };

  readonly privateHeaderView = {
    titleStyle: textStyle(colors.grayDarker, fonts.bold, 13),
    selectedTitleStyle: textStyle(colors.primaryDarker, fonts.bold, 13),
    borderColor: colors.grayDarker,
    selectedBorderColor: colors.primaryDarker,
  };

  readonly mapButton = {
    titleStyle: textStyle(colors.white, fonts.bold, 17),
    look: {
      ...narrowOutlinedButton,
      image: new CompoundImage(images.mapIcon),
      imageTintColor: colors.white,
      backgroundColor: colors.primaryDarker,
    },
    /** So much the last water leaves for it. */
    room: constant.x64,
  };

  readonly layout = StyleSheet.create({
    content: { flex: 1, backgroundColor: colors.grayLightest },
    locationBanner: { marginTop: constant.x16, borderTopWidth: constant.xHairline },
    mapButton: {
      position: 'absolute',
      bottom: constant.x8,
      alignSelf: 'center',
      height: constant.x32,
    },
  });
}
