import { Component } from 'react';

/** A view drawn from a model that knows the view, so that its owner can redraw it alone. */
export abstract class HeldView<Props extends { model: object }, State = object> extends Component<
  Props,
  State
> {
  /** Makes this the model's view. */
  protected abstract hold(model: Props['model']): void;
  /** Another view may draw the model by now, as recycled rows do: then it stays with that one. */
  protected abstract release(model: Props['model']): void;

  override componentDidMount(): void {
    this.hold(this.props.model);
  }

  override componentDidUpdate(previous: Readonly<Props>): void {
    if (previous.model !== this.props.model) this.release(previous.model);
    this.hold(this.props.model);
  }

  override componentWillUnmount(): void {
    this.release(this.props.model);
  }

  reload(): void {
    this.forceUpdate();
  }
}
