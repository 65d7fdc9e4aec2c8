import { HeldView } from './HeldView';

/** A view that its model knows as `viewInterface`. */
export abstract class ModelView<
  Self,
  Props extends { model: { viewInterface?: Self } },
  State = object,
> extends HeldView<Props, State> {
  protected override hold(this: Self & this, model: Props['model']): void {
    model.viewInterface = this;
  }

  protected override release(model: Props['model']): void {
    if (Object.is(model.viewInterface, this)) model.viewInterface = undefined;
  }
}
