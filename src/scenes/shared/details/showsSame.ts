/** Whether two models of a row look the same, whichever views draw them. */
export function showsSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isObject(one) || !isObject(other)) return false;
  if (one instanceof Date || other instanceof Date) return +one === +other;
  const fields = fieldsOf(one);
  const others = fieldsOf(other);
  return [...new Set([...fields.keys(), ...others.keys()])].every((field) =>
    showsSame(fields.get(field), others.get(field)),
  );
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}

/** The handles of mounted views, `viewInterface` and `cellInterface`, don't count. */
function fieldsOf(model: object): Map<string, unknown> {
  return new Map(Object.entries(model).filter(([field]) => !field.endsWith('Interface')));
}
