import type { BackendServices, Files, PushMessage } from './backend';
import { Database } from './database/Database';
import { type DocumentChange, Documents } from './database/Documents';
import { EventQueue } from './database/EventQueue';
import { plainForm } from './database/documentForms';
import type { Change, Records, Write } from './database/records';
import { StoredRecords } from './database/StoredRecords';
import { runDuties } from './duties/runDuties';
import { type Blobs, MemoryBlobs } from './protocols/files/Blobs';
import { StoredFiles } from './protocols/files/StoredFiles';
import { StoredAccounts } from './protocols/accounts/StoredAccounts';

/** The backend without a server: all that follows from a write is done at once, at a given time. */
export class InstantBackend implements BackendServices {
  readonly database = new Database(null);
  readonly records: Records;
  readonly accounts: StoredAccounts;
  readonly files: Files;
  readonly sent: { token: string; message: PushMessage }[] = [];
  readonly push = {
    send: (token: string, message: PushMessage) => void this.sent.push({ token, message }),
  };
  /** Everything that has happened. */
  readonly changes: Change[] = [];
  private handled = 0;

  /** `deliveries`: how often each event arrives; in the cloud it may be more than once. */
  constructor(
    blobs: Blobs = new MemoryBlobs(),
    private readonly deliveries = 1,
  ) {
    const events = new EventQueue(this.database, async () => {});
    const documents = new Documents(this.database, () => []);
    documents.observe((changes) => this.changes.push(...changes.map(changeOf)));
    this.records = new StoredRecords(documents);
    this.accounts = new StoredAccounts(this.database, events);
    this.files = new StoredFiles(this.database, blobs);
  }

  write(writes: Write[], at = new Date()): void {
    this.records.commit(writes);
    this.settle(at);
  }

  /** Does what follows from all changes so far. */
  settle(at = new Date()): void {
    for (; this.handled < this.changes.length; this.handled++) {
      const change = this.changes[this.handled];
      for (let i = 0; change && i < this.deliveries; i++) runDuties(change, this, at);
    }
  }
}

function changeOf({ path, before, after }: DocumentChange): Change {
  return {
    id: `${path}@${(after ?? before)?.updateTime}`,
    path,
    before: before && plainForm(before.fields),
    after: after && plainForm(after.fields),
  };
}
