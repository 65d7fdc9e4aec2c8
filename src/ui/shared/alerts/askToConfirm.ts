import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';

const { Action, ActionType } = ActionAlertScene;

export interface Question {
  title: string;
  message: string;
  /** Whether something is lost for good. */
  isDestructive?: boolean;
}

/** Asks whether to go on. */
export function askToConfirm(
  router: SceneRouter,
  { title, message, isDestructive = false }: Question,
  onConfirm: () => void,
) {
  const { noTitle, yesTitle } = ApplicationLocalization.instance;
  const close = () => router.dismissActionAlertScene();
  const closeAndGoOn = () => {
    close();
    onConfirm();
  };
  const [noType, yesType] = isDestructive
    ? [ActionType.normal, ActionType.destructive]
    : [ActionType.cancel, ActionType.normal];
  const actions = [new Action(noType, close, noTitle), new Action(yesType, closeAndGoOn, yesTitle)];
  router.showActionAlertScene(actions, title, message);
}
