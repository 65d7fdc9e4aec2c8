import type { ImageRequireSource } from 'react-native';
import { commaSeparated } from '@/core/helpers/commaSeparated';
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { AttributedText } from '../text/AttributedText';
import { ActionAlertScene } from './ActionAlertScene';
import { ModalContainerView } from './ModalContainerView';

const { ActionType } = ActionAlertScene;

/** Where a screen shows its alerts. */
export class ActionAlertModalContainerView extends ModalContainerView<ActionAlertScene.Model> {
  showActionAlertScene(
    actions: ActionAlertScene.Action[],
    title: string | undefined,
    message: string | undefined,
    image?: ImageRequireSource,
  ): void {
    this.show(fill(new ActionAlertScene.Model(), { actions, title, message, image }));
  }

  showAttributedActionAlertScene(
    actions: ActionAlertScene.Action[],
    attributedTitle: AttributedText | undefined,
    attributedMessage: AttributedText | undefined,
    image?: ImageRequireSource,
  ): void {
    const texts = { attributedTitle, attributedMessage };
    this.show(fill(new ActionAlertScene.Model(), { actions, image, ...texts }));
  }

  dismissActionAlertScene(): void {
    this.dismiss();
  }

  protected override accessibilityLabel(model: ActionAlertScene.Model) {
    return commaSeparated(
      ApplicationLocalization.instance.actionAlertAccessibilityLabel,
      model.title ?? model.attributedTitle?.text,
      model.message ?? model.attributedMessage?.text,
    );
  }

  /** Before deleting something, "no" is the one button that does no harm. */
  protected override cancel({ actions }: ActionAlertScene.Model) {
    const harmless = actions.filter(({ type }) => type !== ActionType.destructive);
    const cancelling = actions.find(({ type }) => type === ActionType.cancel);
    const button = cancelling ?? (harmless.length === 1 ? harmless[0] : undefined);
    button?.onPress();
  }

  protected override renderModal(model: ActionAlertScene.Model) {
    return <ActionAlertScene model={model} />;
  }
}
