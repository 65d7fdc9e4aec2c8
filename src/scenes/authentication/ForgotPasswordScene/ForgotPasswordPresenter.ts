import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';
import { SignInFormPresenter } from '../shared/SignInFormPresenter';
import { ForgotPasswordLocalization } from './ForgotPasswordLocalization';
import type { ForgotPasswordModels } from './ForgotPasswordModels';

const { Action, ActionType } = ActionAlertScene;

export class ForgotPasswordPresenter extends SignInFormPresenter<'email'> {
  constructor(
    model: ForgotPasswordModels.Model,
    private readonly router: SceneRouter,
  ) {
    super(model);
  }

  presentSuccessAlert(onOpenMail: () => void) {
    const { okTitle } = ApplicationLocalization.instance;
    const { successTitle, successMessage, openMailTitle } = ForgotPasswordLocalization.instance;
    const close = () => this.router.dismissActionAlertScene();
    this.router.showActionAlertScene(
      [
        new Action(ActionType.cancel, close, okTitle),
        new Action(ActionType.normal, onOpenMail, openMailTitle),
      ],
      successTitle,
      successMessage,
    );
  }
}
