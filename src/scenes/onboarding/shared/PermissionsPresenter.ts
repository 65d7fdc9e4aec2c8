import { redraw } from '@/ui/kit/base/redraw';
import type { PermissionsModel } from './PermissionsModel';

export abstract class PermissionsPresenter {
  protected abstract readonly continueTitle: string;

  constructor(private readonly model: PermissionsModel) {}

  presentContinueButton() {
    this.presentButton(this.continueTitle);
  }

  protected presentButton(title: string) {
    redraw(this.model.continueButton, { title });
  }
}
