import { commaSeparated } from '@/core/helpers/commaSeparated';
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ActionSheetScene } from './ActionSheetScene';
import { ModalContainerView } from './ModalContainerView';

/** Where a screen shows its action sheets. */
export class ActionSheetModalContainerView extends ModalContainerView<ActionSheetScene.Model> {
  showActionSheetScene(actions: ActionSheetScene.Action[], title?: string, message?: string): void {
    this.show(fill(new ActionSheetScene.Model(), { actions, title, message }));
  }

  dismissActionSheetScene(): void {
    this.dismiss();
  }

  protected override accessibilityLabel({ title, message }: ActionSheetScene.Model) {
    const { actionSheetAccessibilityLabel } = ApplicationLocalization.instance;
    return commaSeparated(actionSheetAccessibilityLabel, title, message);
  }

  protected override cancel() {
    this.dismissActionSheetScene();
  }

  protected override renderModal(model: ActionSheetScene.Model) {
    return <ActionSheetScene model={model} onCancel={() => this.dismissActionSheetScene()} />;
  }
}
