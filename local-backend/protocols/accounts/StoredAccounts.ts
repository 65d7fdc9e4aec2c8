/*
 * Keeps the accounts as rows of the database, under their uid. Reads go straight to the table, and
 * changes are written as whole new rows rather than made in place. Searches by address or identity
 * walk through the accounts until one fits, so they take longer as the table grows.
 */
import { randomBytes } from 'node:crypto';
import type { Accounts, NewAccount } from '../../backend';
import type { Database } from '../../database/Database';
import type { EventQueue } from '../../database/EventQueue';
import type { Account, Identity } from './Account';
import { hashPassword } from './passwords';

export class StoredAccounts implements Accounts {
  constructor(
    private readonly database: Database,
    private readonly events: EventQueue,
  ) {}

  get(uid: string): Account | null {
    return this.database.tables.accounts.get(uid) ?? null;
  }

  withEmail(email: string): Account | null {
    // Addresses are lowered when an account is added, so lowering the wanted one too makes the
    // search ignore case.
    return this.find((account) => account.email === email.toLowerCase());
  }

  withIdentity({ provider, subject }: Identity): Account | null {
    return this.find(({ identities }) =>
      identities.some((known) => known.provider === provider && known.subject === subject),
    );
  }

  create({ uid, email, password, name }: NewAccount): string {
    if (this.withEmail(email)) throw new Error(`${email} has an account already`);
    return this.add({ uid, email, name, passwordHash: hashPassword(password) }).uid;
  }

  add(account: Partial<Account>): Account {
    const now = Date.now();
    // Keys that the caller passes replace the defaults above them. The uid and the email come
    // after the spread, so that a missing uid is made up and the address is lowered in any case.
    const added: Account = {
      name: null,
      passwordHash: null,
      identities: [],
      isDisabled: false,
      createdAt: now,
      lastSignInAt: now,
      ...account,
      uid: account.uid ?? randomBytes(14).toString('hex'),
      email: account.email?.toLowerCase() ?? null,
    };
    this.database.write([['accounts', added.uid, added]]);
    return added;
  }

  update(uid: string, changes: Partial<Account>): Account {
    const account = this.get(uid);
    if (!account) throw new Error(`There is no account ${uid}`);
    // The merge is shallow: a new list of identities replaces the old one, so callers must pass
    // the full list.
    const updated = { ...account, ...changes };
    this.database.write([['accounts', uid, updated]]);
    return updated;
  }

  delete(uid: string): void {
    if (!this.get(uid)) return;
    // The removal and its event go into one write, so they are handed to the database together.
    this.database.write([
      ['accounts', uid, null],
      ...this.events.rowsFor([{ kind: 'accountDeleted', uid }]),
    ]);
  }

  setDisabled(uid: string, isDisabled: boolean): void {
    this.update(uid, { isDisabled });
  }

  isDisabled(uid: string): boolean {
    return this.get(uid)?.isDisabled ?? false;
  }

  emailOf(uid: string): string | null {
    return this.get(uid)?.email ?? null;
  }

  private find(isWanted: (account: Account) => boolean): Account | null {
    return [...this.database.tables.accounts.values()].find(isWanted) ?? null;
  }
}
