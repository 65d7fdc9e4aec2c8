interface Redrawn {
  viewInterface?: { reload(): void };
  cellInterface?: { reload(): void };
}

/** Changes what a model says, and redraws the one view that shows it. */
export function redraw<Model extends Redrawn, Field extends keyof Model>(
  model: Model,
  changes?: Pick<Model, Field>,
): void {
  Object.assign(model, changes);
  const view = model.viewInterface ?? model.cellInterface;
  view?.reload();
}
