import { HeldView } from './HeldView';

/**
 * A row of a list, which its model knows as `cellInterface`. It is drawn again only by `reload`, or
 * when it is given another model or callback: a list redraws its rows often.
 */
export abstract class ModelCell<
  Self,
  Props extends { model: { cellInterface?: Self } },
  State = object,
> extends HeldView<Props, State> {
  override shouldComponentUpdate(next: Readonly<Props>, nextState: Readonly<State>): boolean {
    return nextState !== this.state || !haveSameValues(next, this.props);
  }

  protected override hold(this: Self & this, model: Props['model']): void {
    model.cellInterface = this;
  }

  protected override release(model: Props['model']): void {
    if (Object.is(model.cellInterface, this)) model.cellInterface = undefined;
  }
}

function haveSameValues(one: object, other: object): boolean {
  const entries = Object.entries(one);
  const others = new Map(Object.entries(other));
  return (
    entries.length === others.size &&
    entries.every(([key, value]) => Object.is(others.get(key), value))
  );
}
