/*
 * Turns the writes that a client sends into checked values and works out what they make of a
 * document. While the schema parses, names become paths and wire values are read, so the functions
 * below it deal with parsed input. A caller can then take the path of a write, hold its condition
 * against the present state, weigh the work and compute the new fields. Saving the result is left
 * to the caller.
 */
import { z } from 'zod';
import { equalValues } from '../../database/compareValues';
import { checkDocumentPath } from '../../database/documentPaths';
import { fieldAt, type FieldPath, parseFieldPath, withField } from '../../database/fieldPaths';
import { itemsOf } from '../../database/Query';
import type { WireFields, WireValue } from '../../database/wireValues';
import { RequestError } from '../../RequestError';
import { pathOf } from './names';
import { checkName, parseFields, parseValue } from './parseValue';

/** Of field paths in one write, and of values in one transform: each needs the whole document. */
const MOST = 500;

const documentPath = z.string().transform((name) => checkDocumentPath(pathOf(name)));
const fieldPath = z.string().transform((text) => parseFieldPath(text).map(checkName));
const list = z.object({ values: z.array(z.unknown()).max(MOST).optional() });

/** What is added to a list or taken out of it. */
const transform = z.union([
  z
    .object({ fieldPath, appendMissingElements: list })
    .transform(({ fieldPath, appendMissingElements }) => ({
      fieldPath,
      added: itemsFor(fieldPath, appendMissingElements),
    })),
  z
    .object({ fieldPath, removeAllFromArray: list })
    .transform(({ fieldPath, removeAllFromArray }) => ({
      fieldPath,
      removed: itemsFor(fieldPath, removeAllFromArray),
    })),
]);

const condition = z.union([
  z.object({ exists: z.boolean() }),
  z.object({ updateTime: z.string() }),
]);

/** One write as the cloud SDK sends it. */
export const writeSchema = z.union([
  z.object({
    update: z.object({
      name: documentPath,
      fields: z
        .unknown()
        .optional()
        .transform((json) => parseFields(json)),
    }),
    updateMask: z.object({ fieldPaths: z.array(fieldPath).max(MOST).default([]) }).optional(),
    updateTransforms: z.array(transform).max(MOST).default([]),
    currentDocument: condition.optional(),
  }),
  z.object({ delete: documentPath, currentDocument: condition.optional() }),
  z.object({ verify: documentPath, currentDocument: condition.optional() }),
]);

/**
 * These are the forms after parsing: names are document paths here, and a transform holds `added`
 * or `removed` items, not the JSON that came over the wire.
 */
export type IncomingWrite = z.infer<typeof writeSchema>;
type Update = Extract<IncomingWrite, { update: unknown }>;
type Transform = z.infer<typeof transform>;
type Condition = z.infer<typeof condition>;

export function pathOfWrite(write: IncomingWrite): string {
  if ('update' in write) return write.update.name;
  return 'delete' in write ? write.delete : write.verify;
}

/** Refuses a write that was made for another state of the document. */
export function checkCondition(
  path: string,
  present: { exists: boolean; updateTime: string | null },
  condition: Condition | undefined,
): void {
  if (!condition) return;
  // A document without an update time has null here, which equals no string, so this condition
  // fails for it.
  if ('updateTime' in condition) {
    if (present.updateTime === condition.updateTime) return;
    throw new RequestError('FAILED_PRECONDITION', `${path} has changed since it was read`);
  }
  if (condition.exists === present.exists) return;
  // The two differ at this point, so a document that exists is one that the write wanted absent.
  if (present.exists) throw new RequestError('ALREADY_EXISTS', `There is a ${path} already`);
  throw new RequestError('NOT_FOUND', `There is no ${path}`);
}

/** How much there is to do: each field path and each value of a list goes through the document. */
export function workOf(present: WireFields, write: Update): number {
  const { updateMask, updateTransforms } = write;
  // A mask of two paths and one transform with three values make 1 + 2 + 1 + 3 = 7 steps. The
  // leading 1 lets a plain write still count for its size.
  const values = updateTransforms.flatMap((one) => ('added' in one ? one.added : one.removed));
  const steps = 1 + (updateMask?.fieldPaths.length ?? 0) + updateTransforms.length + values.length;
  return steps * JSON.stringify([present, write]).length;
}

/** The document's fields after the write. */
export function updatedFields(present: WireFields, write: Update): WireFields {
  const { update, updateMask, updateTransforms } = write;
  // With a mask, fields that it does not name stay as they are, so an empty mask changes nothing.
  // Without one, the update's fields replace the present ones altogether.
  const fields = updateMask
    ? updateMask.fieldPaths.reduce(
        (changed, path) => withField(changed, path, fieldAt(update.fields, path)),
        present,
      )
    : update.fields;
  // Transforms come after the mask and in their order, each working on the result of the one
  // before, so two of them on the same field add up.
  return updateTransforms.reduce(transformed, fields);
}

function transformed(fields: WireFields, transform: Transform): WireFields {
  const items = itemsAt(fields, transform.fieldPath);
  // Each added value is compared with the list as grown so far: adding y, y and x to [x] gives [x,
  // y]. Removing takes out every equal item, not just the first.
  const values =
    'added' in transform
      ? transform.added.reduce(
          (all, value) => (includes(all, value) ? all : [...all, value]),
          items,
        )
      : items.filter((item) => !includes(transform.removed, item));
  return withField(fields, transform.fieldPath, { arrayValue: { values } });
}

/** The list's items, read as deep as it will stand. */
function itemsFor(path: FieldPath, list: object): WireValue[] {
  // The depth starts at the number of names above the last one: a list at `a.b.c` is read as if it
  // stood two levels down.
  return itemsOf(parseValue({ arrayValue: list }, path.length - 1));
}

function itemsAt(fields: WireFields, path: FieldPath): WireValue[] {
  const value = fieldAt(fields, path);
  // A missing field counts as an empty list, so a transform on it leaves a list there, even if
  // nothing was added.
  return value ? itemsOf(value) : [];
}

function includes(values: WireValue[], value: WireValue): boolean {
  return values.some((item) => equalValues(item, value));
}
