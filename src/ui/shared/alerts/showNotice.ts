import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';

const { Action, ActionType } = ActionAlertScene;

/** Tells something. The alert's one button closes it. */
export function showNotice(router: SceneRouter, title: string, message: string) {
  const { okTitle } = ApplicationLocalization.instance;
  const close = new Action(ActionType.cancel, () => router.dismissActionAlertScene(), okTitle);
  router.showActionAlertScene([close], title, message);
}
