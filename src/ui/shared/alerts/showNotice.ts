import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';

const { Action, ActionType } = ActionAlertScene;

/** A screen's router, or the place of its alerts itself. */
export type AlertRouter = Pick<SceneRouter, 'showActionAlertScene' | 'dismissActionAlertScene'>;

/** Tells something. The alert's one button closes it. */
export function showNotice(router: AlertRouter, title: string, message: string) {
  const { okTitle } = ApplicationLocalization.instance;
  const close = new Action(ActionType.cancel, () => router.dismissActionAlertScene(), okTitle);
  router.showActionAlertScene([close], title, message);
}
