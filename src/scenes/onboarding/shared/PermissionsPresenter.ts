import type { PermissionsModel } from './PermissionsModel';

export abstract class PermissionsPresenter {
  protected abstract readonly continueTitle: string;

  constructor(private readonly model: PermissionsModel) {}

  presentContinueButton() {
    this.presentButton(this.continueTitle);
  }

  protected presentButton(title: string) {
    const { continueButton } = this.model;
    continueButton.title = title;
    continueButton.viewInterface?.reload();
  }
}
