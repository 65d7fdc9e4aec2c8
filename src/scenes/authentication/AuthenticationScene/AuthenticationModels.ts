import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { AuthenticationLocalization } from './AuthenticationLocalization';
import { PrimaryLargeImageTitleButton } from './PrimaryLargeImageTitleButton';

const { images } = ApplicationStyle;
const texts = AuthenticationLocalization.instance;
const { Model: ButtonModel } = PrimaryLargeImageTitleButton;

export namespace AuthenticationModels {
  export type SocialConnectType = 'facebook' | 'google' | 'apple';

  export class Model {
    readonly facebook = new ButtonModel(images.facebookIcon, texts.facebookTitle);
    readonly google = new ButtonModel(images.googleIcon, texts.googleTitle);
    readonly apple = new ButtonModel(images.appleIcon, texts.appleTitle);
    readonly email = new ButtonModel(images.mailIcon, texts.registerTitle);
  }
}
