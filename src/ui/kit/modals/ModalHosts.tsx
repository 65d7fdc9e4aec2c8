import { Component, createRef } from 'react';
import { ActionAlertModalContainerView } from './ActionAlertModalContainerView';
import { ActionSheetModalContainerView } from './ActionSheetModalContainerView';

/** Where a screen shows its alerts and sheets: drawn after its content, to lie above it. */
export class ModalHosts extends Component<ModalHosts.Props> {
  /** Above all screens: what none of them in particular has to tell stays there until it is read. */
  static readonly overApp = createRef<ModalHosts>();

  readonly alert = createRef<ActionAlertModalContainerView>();
  readonly sheet = createRef<ActionSheetModalContainerView>();

  get isCovering(): boolean {
    return [this.alert.current, this.sheet.current].some((host) => host?.isShown);
  }

  private readonly onChange = () => this.props.onCover(this.isCovering);

  override render() {
    const props = { onChange: this.onChange, isInFront: this.props.isInFront };
    return (
      <>
        <ActionAlertModalContainerView ref={this.alert} {...props} />
        <ActionSheetModalContainerView ref={this.sheet} {...props} />
      </>
    );
  }
}

export namespace ModalHosts {
  export interface Props {
    /** Whether an alert or a sheet lies over the screen. */
    onCover(isCovered: boolean): void;
    /** Whether nothing else lies above. */
    isInFront?(): boolean;
  }
}
