import type { DocumentFields, DocumentValue } from '@/platform/cloud/documents.types';

/** Some of a record's fields, none of which can be left out: what is absent is said to be undefined. */
export type Entries<Item, Field extends keyof Item> = {
  [Name in Extract<Field, string>]: Item[Name];
};

/** What is written for each of them. */
export type FieldsOf<Fields> = { [Name in keyof Fields]: DocumentValue };

/** What is absent stays as it is stored; null clears it. */
export type Changes<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** What is changed can depend on what is stored by then. */
export type Edit<Fields> = (stored: Partial<Fields>) => Changes<Fields>;

/** Of the fields that a new document holds, those that are changed. */
export function onlyChanged<Fields>(
  changes: Changes<Fields>,
  fields: FieldsOf<Fields>,
): DocumentFields {
  const changed: DocumentFields = {};
  for (const name in fields) {
    if (changes[name] !== undefined) changed[name] = fields[name];
  }
  return changed;
}
