/** Makes a model like a fresh one, but for what it keeps. What the fresh one lacks goes, too. */
export function copyFields<Model extends object>(
  model: Model,
  fresh: Model | undefined,
  kept: object = {},
): void {
  if (!fresh) return;
  const next = { ...fresh, ...kept };
  for (const field of Object.keys(model)) {
    if (!(field in next)) Reflect.deleteProperty(model, field);
  }
  Object.assign(model, next);
}
