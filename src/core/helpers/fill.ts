/** Gives a new record or model its values. What is drawn already, `redraw` changes. */
export function fill<Model extends object, Field extends keyof Model>(
  model: Model,
  values: Partial<Pick<Model, Field>>,
): Model {
  return Object.assign(model, values);
}
