import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';
import type { FormModel } from '../shared/FormModel';
import { FormPresenter } from '../shared/FormPresenter';
import { ForgotPasswordLocalization } from './ForgotPasswordLocalization';

const { Action, ActionType } = ActionAlertScene;

export class ForgotPasswordPresenter extends FormPresenter<'email'> {
  constructor(
    model: FormModel<'email'>,
    private readonly router: SceneRouter,
  ) {
    super(model);
  }

  presentSuccessAlert(onOpenMail: () => void) {
    const { okTitle } = ApplicationLocalization.instance;
    const { successTitle, successMessage, openMailTitle } = ForgotPasswordLocalization.instance;
    const close = () => this.router.dismissActionAlertScene();
    const openMail = () => {
      close();
      onOpenMail();
    };
    this.router.showActionAlertScene(
      [
        new Action(ActionType.cancel, close, okTitle),
        new Action(ActionType.normal, openMail, openMailTitle),
      ],
      successTitle,
      successMessage,
    );
  }
}
