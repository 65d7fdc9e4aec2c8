import { openMailInbox } from '@/platform/links/mail';
import type { FormTexts } from '@/scenes/shared/form/FormField';
import { SignInFormInteractor } from '../shared/SignInFormInteractor';
import { ForgotPasswordModels } from './ForgotPasswordModels';
import type { ForgotPasswordPresenter } from './ForgotPasswordPresenter';
import { ForgotPasswordWorker } from './ForgotPasswordWorker';

export class ForgotPasswordInteractor extends SignInFormInteractor<
  'email',
  ForgotPasswordPresenter
> {
  protected readonly fields = ForgotPasswordModels.fields;
  protected readonly texts = { email: '' };
  private readonly worker = new ForgotPasswordWorker();

  protected async send({ email }: FormTexts<'email'>) {
    await this.worker.sendResetLink(email);
    return () =>
      this.presenter.presentSuccessAlert(() => this.shouldHandleOpenMailActionAlertAction());
  }

  shouldHandleOpenMailActionAlertAction() {
    this.router.dismissActionAlertScene();
    // Without a mail app nothing opens.
    openMailInbox().catch(() => {});
  }
}
