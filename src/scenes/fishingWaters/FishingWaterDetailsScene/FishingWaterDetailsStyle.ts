/*
 * Holds the text styles, images and layout of the details page in one shared instance, read by the
 * scene, the map cell and the counties sentence.
 */
import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;

export class FishingWaterDetailsStyle {
  static readonly instance = new FishingWaterDetailsStyle();

  readonly descriptionStyle = textStyle(colors.primaryDarker, fonts.medium, 15);

  /**
   * The sentence is cut into pieces with two styles that differ only in weight, so that the names
   * stand out.
   */
  readonly counties = {
    textStyle: textStyle(colors.primaryDarker, fonts.regular, 15),
    nameStyle: textStyle(colors.primaryDarker, fonts.semiBold, 15),
  };

  readonly map = {
    pinImage: images.fishingWaterPinIcon,
    bannerImage: images.mapIcon,
    bannerBackgroundColor: colors.primaryDarker,
  };

  /**
   * Photos are as high as they are wide, and the map has a fixed height. Both need a size of their
   * own because their contents are absolutely positioned and give them none.
   */
  readonly layout = StyleSheet.create({
    photos: { aspectRatio: 1 },
    text: { paddingHorizontal: constant.x16, paddingVertical: constant.x8 },
    map: { height: constant.x176 },
    mapBanner: { position: 'absolute', bottom: constant.x8, alignSelf: 'center' },
  });
}
