import { localizedTexts } from '@/localization/localizedTexts';
import { fieldTexts } from '@/scenes/shared/form/fieldTexts';

export class LoginLocalization {
  static readonly instance = localizedTexts({
    title: 'Login.scene.title',
    forgotPasswordTitle: 'Login.scene.forgot.password.title',
    loginTitle: 'Login.scene.login.title',
  });

  static readonly fields = {
    email: fieldTexts('Login.scene.email'),
    password: fieldTexts('Login.scene.password'),
  };
}
