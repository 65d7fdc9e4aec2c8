import { localizedTexts } from '@/localization/localizedTexts';

export class RegisterLocalization {
  static readonly instance = localizedTexts({
    title: 'Register.scene.title',
    registerTitle: 'Register.scene.register.title',
  });
}
