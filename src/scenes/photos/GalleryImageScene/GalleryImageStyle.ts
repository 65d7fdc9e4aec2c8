import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { colors, images } = ApplicationStyle;

export class GalleryImageStyle {
  static readonly instance = new GalleryImageStyle();

  readonly statusBarBackgroundColor = colors.white;
  readonly closeImage = images.bigCloseIcon;
}
