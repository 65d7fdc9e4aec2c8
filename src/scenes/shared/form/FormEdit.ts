import type { Changes } from '@/data/services/shared/entries';
import { isSame } from './hasSameDetails';

/** Finds out what a form has to write: what was changed in it, and nothing else. */
export class FormEdit<Fields extends object> {
  /** What was there to edit, and all that the form has sent since: any of it may be stored. */
  known: readonly Partial<Fields>[] = [];
  private original: Partial<Fields> = {};
  /** The original as the form shows it: of several species only the first. */
  private opened: Partial<Fields> = {};

  open(opened: Fields, original: Partial<Fields> = opened) {
    this.opened = opened;
    this.original = original;
    this.known = [original];
  }

  /** Answers what differs from anything that may be stored. */
  send(entered: Fields): Changes<Fields> {
    const fields: Partial<Fields> = { ...entered };
    const changes: Changes<Fields> = {};
    for (const name in entered) {
      // What is back as it was is written as it was.
      if (isSame(entered[name], this.opened[name])) fields[name] = this.original[name];
      const isStored = this.known.every((known) => saysSame(known[name], fields[name]));
      if (!isStored) changes[name] = fields[name] ?? null;
    }
    this.known = [...this.known, fields];
    return changes;
  }

  /** Leaves out what would take the place of something that this form doesn't know. */
  withoutNewer(changes: Changes<Fields>, stored: Partial<Fields>): Changes<Fields> {
    const rest = { ...changes };
    for (const name in changes) {
      if (!this.known.some((known) => saysSame(known[name], stored[name]))) delete rest[name];
    }
    return rest;
  }
}

/** An emptied text says as little as an absent one. */
function saysSame(one: unknown, other: unknown): boolean {
  return isSame(one ?? '', other ?? '');
}
