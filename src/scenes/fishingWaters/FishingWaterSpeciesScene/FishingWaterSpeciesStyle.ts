/*
 * Defines the look of a species row in one shared instance. The picture has a fixed size, so rows
 * don't shift when it finishes loading.
 */
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

export class FishingWaterSpeciesStyle {
  static readonly instance = new FishingWaterSpeciesStyle();

  readonly cell = {
    backgroundColor: colors.white,
    textStyle: textStyle(colors.primaryDarker, fonts.semiBold, 15),
    activityIndicatorColor: colors.primaryDarker,
    image: { width: constant.x64, height: constant.x32 },
  };
}
