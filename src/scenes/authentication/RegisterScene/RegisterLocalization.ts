import { localizedTexts } from '@/localization/localizedTexts';
import { fieldTexts } from '@/scenes/shared/form/fieldTexts';

export class RegisterLocalization {
  static readonly instance = localizedTexts({
    title: 'Register.scene.title',
    registerTitle: 'Register.scene.register.title',
  });

  static readonly fields = {
    firstName: fieldTexts('Register.scene.first.name'),
    lastName: fieldTexts('Register.scene.last.name'),
    email: fieldTexts('Register.scene.email'),
    username: fieldTexts('Register.scene.username'),
    password: fieldTexts('Register.scene.password'),
    confirmPassword: fieldTexts('Register.scene.confirm.password'),
  };
}
