import { Component, createRef } from 'react';
import { ActionAlertModalContainerView } from './ActionAlertModalContainerView';
import { ActionSheetModalContainerView } from './ActionSheetModalContainerView';

/** Where a screen shows its alerts and sheets: drawn after its content, to lie above it. */
export class ModalHosts extends Component<ModalHosts.Props> {
  /** Above all screens: what none of them in particular has to tell stays there until it is read. */
  static readonly overApp = createRef<ModalHosts>();

  readonly alert = createRef<ActionAlertModalContainerView>();
  readonly sheet = createRef<ActionSheetModalContainerView>();

  private readonly waiting: (() => void)[] = [];

  get isCovering(): boolean {
    return [this.alert.current, this.sheet.current].some((host) => host?.isShown);
  }

  /** Shows something as soon as all that was shown before has been read. */
  whenFree(show: () => void) {
    if (this.isCovering) this.waiting.push(show);
    else show();
  }

  private readonly onChange = () => this.props.onCover(this.isCovering);
  private readonly onGone = () => this.waiting.shift()?.();

  override render() {
    const { onChange, onGone } = this;
    const props = { onChange, onGone, isInFront: this.props.isInFront };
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
