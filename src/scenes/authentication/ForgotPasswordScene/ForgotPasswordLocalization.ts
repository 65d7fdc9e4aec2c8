import { localizedTexts } from '@/localization/localizedTexts';
import { fieldTexts } from '@/scenes/shared/form/fieldTexts';

export class ForgotPasswordLocalization {
  static readonly instance = localizedTexts({
    title: 'Forgot.password.scene.title',
    sendResetLinkTitle: 'Forgot.password.scene.send.reset.link.title',
    successTitle: 'Forgot.password.scene.success.title',
    successMessage: 'Forgot.password.scene.success.message',
    openMailTitle: 'Forgot.password.scene.open.mail.title',
  });

  static readonly fields = { email: fieldTexts('Forgot.password.scene.email') };
}
