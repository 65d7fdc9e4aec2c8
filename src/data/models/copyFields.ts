/**
 * Brings a record that is on screen up to date with a newer copy, so that it stays the same
 * object. Missing values are taken over as missing.
 */
export function copyFields<Model extends object>(
  target: Model,
  source: Model,
  { except }: { except: (keyof Model)[] },
): void {
  const fields = { ...target, ...source };
  for (const field in fields) {
    if (!except.includes(field)) target[field] = source[field];
  }
}
