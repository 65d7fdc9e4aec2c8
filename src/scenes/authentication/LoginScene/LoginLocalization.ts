import { localizedTexts } from '@/localization/localizedTexts';

export class LoginLocalization {
  static readonly instance = localizedTexts({
    title: 'Login.scene.title',
    forgotPasswordTitle: 'Login.scene.forgot.password.title',
    loginTitle: 'Login.scene.login.title',
  });
}
