import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { AuthenticationLocalization } from './AuthenticationLocalization';
import { PrimaryLargeImageTitleButton } from './PrimaryLargeImageTitleButton';

const { facebookIcon, googleIcon, appleIcon, mailIcon } = ApplicationStyle.images;

export namespace AuthenticationModels {
  export type SocialConnectType = 'facebook' | 'google' | 'apple';

  export class Model {
    private readonly texts = AuthenticationLocalization.instance;

    readonly facebook = new PrimaryLargeImageTitleButton.Model(
      facebookIcon,
      this.texts.facebookTitle,
    );
    readonly google = new PrimaryLargeImageTitleButton.Model(googleIcon, this.texts.googleTitle);
    readonly apple = new PrimaryLargeImageTitleButton.Model(appleIcon, this.texts.appleTitle);
    readonly email = new PrimaryLargeImageTitleButton.Model(mailIcon, this.texts.registerTitle);
  }
}
