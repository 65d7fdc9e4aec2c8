/** How each field of a record is read from the document field of the same name. */
type FieldReaders<Model> = { [Field in keyof Model]?: (value: unknown) => Model[Field] };

export function asMap(value: unknown): Record<string, unknown> | undefined {
  return isMap(value) ? value : undefined;
}

function isMap(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Gives a reader that makes a record from a document's fields, and none where there are none. */
export function recordReader<Model extends object>(
  ModelClass: new () => Model,
  readers: FieldReaders<Model>,
): (value: unknown) => Model | undefined {
  return (value) => {
    const map = asMap(value);
    if (!map) return undefined;
    const record = new ModelClass();
    for (const field in readers) {
      const read = readers[field];
      if (read) record[field] = read(map[field]);
    }
    return record;
  };
}

/** Elements that cannot be read are left out. */
export function parseList<Item>(
  value: unknown,
  parse: (element: unknown) => Item | undefined,
): Item[] {
  if (!Array.isArray(value)) return [];
  return value.map((element: unknown) => parse(element)).filter((item) => item !== undefined);
}
