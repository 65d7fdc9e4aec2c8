import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';

export class ForgotPasswordWorker {
  private readonly authenticationTask = TaskConfigurator.instance.authenticationTask();

  async sendResetLink(email: string): Promise<void> {
    await this.authenticationTask.resetPassword(email);
  }
}
