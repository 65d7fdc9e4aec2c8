// Absent and null are different values here: a field never set, and a field set to nothing.
type Optional<Value> = Value | null | undefined;

interface Picture {
  uuid: string;
}

export function isEmpty(
  value: Optional<string | readonly unknown[]>,
): value is Optional<'' | readonly []> {
  return value == null || value.length === 0;
}

/** The same pictures, in whatever order. */
export function imagesEquals(a: Optional<readonly Picture[]>, b: Optional<readonly Picture[]>) {
  if (!a || !b) return a === b;
  return a.length === b.length && hasImagesOf(a, b) && hasImagesOf(b, a);
}

function hasImagesOf(images: readonly Picture[], others: readonly Picture[]): boolean {
  const uuids = new Set(images.map((image) => image.uuid));
  return others.every((image) => uuids.has(image.uuid));
}
