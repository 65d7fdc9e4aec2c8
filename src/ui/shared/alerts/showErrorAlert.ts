import type { OperationError } from '@/core/OperationError';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';

const { Action, ActionType } = ActionAlertScene;

/** Tells what went wrong. The alert's one button closes it. */
export function showErrorAlert(router: SceneRouter, error: OperationError) {
  const { errorTitle, okTitle } = ApplicationLocalization.instance;
  const close = new Action(ActionType.cancel, () => router.dismissActionAlertScene(), okTitle);
  router.showActionAlertScene([close], errorTitle, error.localizedMessage());
}
