import { Component, createRef } from 'react';
import { ActionAlertModalContainerView } from './ActionAlertModalContainerView';
import { ActionSheetModalContainerView } from './ActionSheetModalContainerView';

/** Where a screen shows its alerts and sheets: drawn after its content, to lie above it. */
export class ModalHosts extends Component<ModalHosts.Props> {
  /** Of all open screens, the lowest first. */
  private static readonly open = new Set<ModalHosts>();

  readonly alert = createRef<ActionAlertModalContainerView>();
  readonly sheet = createRef<ActionSheetModalContainerView>();

  /** For what no screen in particular has to tell. */
  static get inFront(): ModalHosts | undefined {
    return [...ModalHosts.open].at(-1);
  }

  override componentDidMount() {
    ModalHosts.open.add(this);
  }

  override componentWillUnmount() {
    ModalHosts.open.delete(this);
  }

  private readonly onChange = () => {
    const hosts = [this.alert.current, this.sheet.current];
    this.props.onCover(hosts.some((host) => host?.isShown));
  };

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
    /** Whether no other screen lies above. */
    isInFront?(): boolean;
  }
}
