import { Component, createRef } from 'react';
import { ActionAlertModalContainerView } from './ActionAlertModalContainerView';
import { ActionSheetModalContainerView } from './ActionSheetModalContainerView';

/** Where a screen shows its alerts and sheets: drawn after its content, to lie above it. */
export class ModalHosts extends Component {
  readonly alert = createRef<ActionAlertModalContainerView>();
  readonly sheet = createRef<ActionSheetModalContainerView>();

  override render() {
    return (
      <>
        <ActionAlertModalContainerView ref={this.alert} />
        <ActionSheetModalContainerView ref={this.sheet} />
      </>
    );
  }
}
