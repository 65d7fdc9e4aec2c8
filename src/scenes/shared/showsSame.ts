/** Whether two models of a row look the same, whichever views draw them. */
export function showsSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isObject(one) || !isObject(other)) return false;
  if (one instanceof Date || other instanceof Date) return +one === +other;
  const fields = new Set([...Object.keys(one), ...Object.keys(other)]);
  return [...fields].every(
    (field) => isHandle(field) || showsSame(Reflect.get(one, field), Reflect.get(other, field)),
  );
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}

/** `viewInterface` and `cellInterface` are the mounted views. */
function isHandle(field: string): boolean {
  return field.endsWith('Interface');
}
