import { redraw } from '@/ui/kit/base/redraw';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';

export class PermissionsPresenter {
  constructor(private readonly model: PermissionsPresenter.Model) {}

  presentButton(title: string) {
    redraw(this.model.button, { title });
  }
}

export namespace PermissionsPresenter {
  export class Model {
    /** Without a title until it is known what it will do. */
    readonly button = new PrimaryLargeButton.Model();
  }
}
