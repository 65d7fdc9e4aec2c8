import type { Changes } from '@/data/services/shared/entries';
import { isSame } from './hasSameDetails';

/** Finds out what an edit has to write: what was changed in its form, and nothing else. */
export class FormEdit<Fields extends object> {
  /** What the form opened with, and all that it has sent since: any of it may be stored. */
  known: readonly Fields[] = [];

  open(fields: Fields) {
    this.known = [fields];
  }

  /** Answers what differs from anything that may be stored. */
  send(fields: Fields): Changes<Fields> {
    const changes: Changes<Fields> = {};
    for (const name in fields) {
      const value = fields[name];
      // An emptied text says as little as an absent one.
      const isStored = this.known.every((known) => isSame(known[name] ?? '', value ?? ''));
      if (!isStored) changes[name] = value ?? null;
    }
    this.known = [...this.known, fields];
    return changes;
  }
}
