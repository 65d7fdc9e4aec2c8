import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { images } = ApplicationStyle;

export class GalleryImageStyle {
  static readonly instance = new GalleryImageStyle();

  readonly closeImage = images.bigCloseIcon;
}
