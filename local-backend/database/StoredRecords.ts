/*
 * Translates between the plain values that the backend's code works with and the wire values that
 * Documents stores. Reads turn the list options into a Query and convert the documents found;
 * commit gathers all writes in one map and hands it over in a single call. Conversions of whole
 * documents go through documentForms, which shares the results, so callers must not change the
 * fields they get.
 */
import { checkDocumentPath } from './documentPaths';
import type { Documents, DocumentWrites } from './Documents';
import { parseFieldPath, withField } from './fieldPaths';
import { plainForm, wireForm } from './documentForms';
import { wireValue } from './plainValues';
import type { Query } from './Query';
import type { Fields, Found, ListOptions, Records, Write } from './records';
import { idOf, NAME_FIELD, type StoredDocument } from './StoredDocument';
import type { WireFields } from './wireValues';

/** The documents in plain values, for the backend's own code. */
export class StoredRecords implements Records {
  constructor(private readonly documents: Documents) {}

  get(path: string): Fields | null {
    const document = this.documents.get(path);
    return document && plainForm(document.fields);
  }

  list(collection: string, options: ListOptions = {}): Found[] {
    return this.documents.find(queryOf(collection, options)).map(foundOf);
  }

  listGroup(name: string, options: ListOptions = {}): Found[] {
    return this.documents.findInGroup(name, queryOf(name, options)).map(foundOf);
  }

  commit(writes: Write[]): void {
    // One entry for each path: a later write to the same document replaces the earlier one, and
    // null stands for a deletion. A path refused by checkDocumentPath throws before anything is
    // committed.
    const changed: DocumentWrites = new Map();
    for (const write of writes) {
      if ('set' in write) changed.set(checkDocumentPath(write.set), wireForm(write.fields));
      else if ('delete' in write) changed.set(write.delete, null);
      else {
        const present = changed.get(write.update);
        // An update builds on earlier writes of the same batch: after a set of n to 1, updating m
        // keeps n. Undefined means that the batch hasn't touched the document, so the stored one
        // is read; null means that it was deleted, and the update is then skipped, as it is for a
        // document that doesn't exist.
        const fields = present === undefined ? this.documents.get(write.update)?.fields : present;
        if (fields) changed.set(write.update, withChanges(fields, write.changes));
      }
    }
    this.documents.commit(changed);
  }
}

function queryOf(collection: string, { where = [], orderBy = [], limit }: ListOptions): Query {
  const order = orderBy.map(([field, direction]) => ({
    field: parseFieldPath(field),
    descending: direction === 'desc',
  }));
  // The name is added last, in the direction of the last order: "createdAt desc" sorts equal times
  // by descending name, and no order at all gives ascending names.
  return {
    collection,
    filters: where.map(([field, value]) => ({
      field: parseFieldPath(field),
      operator: 'EQUAL',
      value: wireValue(value),
    })),
    order: [...order, { field: [NAME_FIELD], descending: order.at(-1)?.descending ?? false }],
    start: null,
    end: null,
    limit: limit ?? null,
  };
}

function foundOf({ path, fields }: StoredDocument): Found {
  return { path, id: idOf(path), fields: plainForm(fields) };
}

function withChanges(
  fields: WireFields,
  changes: Extract<Write, { update: string }>['changes'],
): WireFields {
  // Each key is parsed as a path, so "user.firstName" changes one nested field and keeps its
  // neighbours. Undefined removes the field.
  return Object.entries(changes).reduce(
    (changed, [field, value]) =>
      withField(changed, parseFieldPath(field), value === undefined ? undefined : wireValue(value)),
    fields,
  );
}
