interface Drawn {
  viewInterface?: { reload(): void };
  cellInterface?: { reload(): void };
}

/** Changes a model, and redraws the one view that shows it. */
export function redraw<Model extends Drawn, Field extends keyof Model>(
  model: Model,
  changes?: Pick<Model, Field>,
): void {
  Object.assign(model, changes);
  const view = model.viewInterface ?? model.cellInterface;
  view?.reload();
}
