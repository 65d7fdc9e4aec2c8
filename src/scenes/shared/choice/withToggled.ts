/** Without the value where it was there, with it where it wasn't. */
export function withToggled<Value>(values: ReadonlySet<Value>, value: Value): ReadonlySet<Value> {
  const others = [...values].filter((one) => one !== value);
  return new Set(values.has(value) ? others : [...others, value]);
}
