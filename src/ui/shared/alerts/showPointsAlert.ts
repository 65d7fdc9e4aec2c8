import type { ImageRequireSource } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { Action, ActionType } = ActionAlertScene;
const { colors, fonts } = ApplicationStyle;

const titleStyle = textStyle(colors.secondaryLight, fonts.semiBold, 15, 'left');
const messageStyle = textStyle(colors.primaryDarker, fonts.regular, 15, 'left');

interface Award {
  points: number;
  /** What they are for. */
  message: string;
  image: ImageRequireSource;
}

/** Congratulates on points. Some of what brings them can be shared at once. */
export function showPointsAlert(
  router: SceneRouter,
  { points, message, image }: Award,
  onShare?: () => void,
) {
  const texts = ApplicationLocalization.instance;
  const closeAnd = (goOn?: () => void) => () => {
    router.dismissActionAlertScene();
    goOn?.();
  };
  const cancel = new Action(ActionType.cancel, closeAnd(), texts.cancelTitle);
  const share = onShare && new Action(ActionType.normal, closeAnd(onShare), texts.sendTitle);
  router.showAttributedActionAlertScene(
    share ? [cancel, share] : [cancel],
    new AttributedText(texts.experienceSharePointsWonAlertTitle(points), titleStyle),
    new AttributedText(message, messageStyle),
    image,
  );
}
