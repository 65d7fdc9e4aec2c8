import { colors } from './colors';
import { fonts } from './fonts';
import { images } from './images';
import { mapStyle } from './mapStyle';

/** Everything that gives the app its look, by name. */
export const ApplicationStyle = {
  colors,
  fonts,
  images,
  imageNames: {
    /** A drawable of the Android package, not a picture of `images`. */
    notificationSmallImage: 'logo_notification_small_white_image',
  },
  mapStyle,
} as const;
