import { AuthenticationLocalization } from './AuthenticationLocalization';
import { AuthenticationStyle } from './AuthenticationStyle';
import { PrimaryLargeImageTitleButton } from './PrimaryLargeImageTitleButton';

const style = AuthenticationStyle.instance;
const texts = AuthenticationLocalization.instance;
const { Model: ButtonModel } = PrimaryLargeImageTitleButton;

export namespace AuthenticationModels {
  export type SocialConnectType = 'facebook' | 'google' | 'apple';

  export class Model {
    readonly facebook = new ButtonModel(style.facebookImage, texts.facebookTitle);
    readonly google = new ButtonModel(style.googleImage, texts.googleTitle);
    readonly apple = new ButtonModel(style.appleImage, texts.appleTitle);
    readonly email = new ButtonModel(style.emailImage, texts.registerTitle);
  }
}
