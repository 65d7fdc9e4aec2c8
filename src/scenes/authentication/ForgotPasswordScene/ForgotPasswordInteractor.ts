import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { openMailInbox } from '@/platform/mail';
import type { FormTexts } from '../shared/FormField';
import { FormInteractor } from '../shared/FormInteractor';
import { ForgotPasswordModels } from './ForgotPasswordModels';
import type { ForgotPasswordPresenter } from './ForgotPasswordPresenter';

export class ForgotPasswordInteractor extends FormInteractor<'email', ForgotPasswordPresenter> {
  protected readonly fields = ForgotPasswordModels.fields;
  protected readonly texts = { email: '' };
  private readonly authenticationTask = TaskConfigurator.instance.authenticationTask();

  protected async send({ email }: FormTexts<'email'>) {
    await this.authenticationTask.resetPassword({ email });
    return () => this.presenter.presentSuccessAlert(openMail);
  }
}

function openMail() {
  // Without a mail app nothing opens.
  openMailInbox().catch(() => {});
}
