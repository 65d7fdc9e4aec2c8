import { isDeepStrictEqual } from 'node:util';
import type { AccessRules, Caller } from '../../backend';
import { type CompositeIndex, compositeIndexFor } from '../../database/compositeIndexes';
import type { Documents, DocumentWrites } from '../../database/Documents';
import { plainForm } from '../../database/documentForms';
import type { Query } from '../../database/Query';
import type { Records } from '../../database/records';
import type { StoredDocument } from '../../database/StoredDocument';
import type { WireFields } from '../../database/wireValues';
import { RequestError } from '../../RequestError';
import { checkCondition, type IncomingWrite, pathOfWrite, updatedFields, workOf } from './writes';

/** It takes a few seconds, in which nobody else is answered. The app's own writes need far less. */
const MOST_WORK = 50_000_000;

/** The documents as a caller from outside sees them: what the rules don't allow is refused. */
export class GuardedDocuments {
  constructor(
    private readonly documents: Documents,
    private readonly records: Records,
    private readonly access: AccessRules | null,
    private readonly indexes: CompositeIndex[] | null = null,
  ) {}

  get(path: string, caller: Caller): StoredDocument | null {
    const document = this.documents.get(path);
    const fields = document && plainForm(document.fields);
    if (this.access && !this.access.mayRead(caller, path, fields, this.records)) {
      throw refused(`read ${path}`, caller);
    }
    return document;
  }

  find(query: Query, caller: Caller): StoredDocument[] {
    if (this.access && !this.access.mayQuery(caller, query.collection, this.records)) {
      throw refused(`query ${query.collection}`, caller);
    }
    this.checkIndex(query);
    return this.documents.find(query);
  }

  /** All of the writes or none; answers their common version. */
  commit(writes: IncomingWrite[], caller: Caller): string {
    const changed: DocumentWrites = new Map();
    let work = 0;
    for (const write of writes) {
      const path = pathOfWrite(write);
      const stored = this.documents.get(path);
      // An earlier write of the same group counts as done.
      const before = changed.has(path) ? changed.get(path) : stored?.fields;
      const present = { exists: before != null, updateTime: stored?.updateTime ?? null };
      // Whether a condition holds tells something of the document.
      if (write.currentDocument) this.get(path, caller);
      checkCondition(path, present, write.currentDocument);
      if ('update' in write) {
        work += workOf(before ?? {}, write);
        if (work > MOST_WORK) throw new RequestError('INVALID_ARGUMENT', 'Too much at once');
        changed.set(path, updatedFields(before ?? {}, write));
      }
      if ('delete' in write) changed.set(path, null);
    }
    const paths = new Set(changed.keys());
    for (const [path, after] of changed) this.checkWrite(path, after, caller, paths);
    return this.documents.commit(changed);
  }

  private checkIndex(query: Query): void {
    const needed = this.indexes && compositeIndexFor(query);
    if (!needed || this.indexes?.some((index) => isDeepStrictEqual(index, needed))) return;
    const problem = `firestore.indexes.json lacks ${JSON.stringify(needed)}`;
    // The app tells people of a failure, not of its reason.
    console.error(problem);
    throw new RequestError('FAILED_PRECONDITION', problem);
  }

  private checkWrite(
    path: string,
    after: WireFields | null,
    caller: Caller,
    together: ReadonlySet<string>,
  ): void {
    if (!this.access) return;
    const before = this.documents.get(path);
    const allowed = this.access.mayWrite(
      caller,
      path,
      before && plainForm(before.fields),
      after && plainForm(after),
      this.records,
      together,
    );
    if (!allowed) throw refused(`write ${path}`, caller);
  }
}

function refused(what: string, { uid }: Caller): RequestError {
  return new RequestError(
    'PERMISSION_DENIED',
    `${uid ?? 'A caller without sign-in'} may not ${what}`,
  );
}
