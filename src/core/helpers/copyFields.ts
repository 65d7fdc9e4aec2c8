/**
 * Brings an object that is in use up to date with a newer copy, but for what it keeps. What the
 * newer copy lacks is missing from then on.
 */
export function copyFields<Model extends object>(
  target: Model,
  source: Model | undefined,
  kept: object = {},
): void {
  if (!source) return;
  const nothing = Object.fromEntries(Object.keys(target).map((field) => [field, undefined]));
  Object.assign(target, nothing, source, kept);
}
