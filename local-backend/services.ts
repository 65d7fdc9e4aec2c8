/*
 * Wires the stores, the push service and the event queue over one database, and passes queued
 * events on to the backend's handlers. Document changes become event rows, which the queue later
 * hands to the backend together with the services, so a handler can itself write and cause further
 * events.
 */
import type { Backend, BackendServices } from './backend';
import type { BackendEvent } from './database/BackendEvent';
import { plainForm } from './database/documentForms';
import { Documents } from './database/Documents';
import { EventQueue } from './database/EventQueue';
import type { StoredDocument } from './database/StoredDocument';
import { StoredRecords } from './database/StoredRecords';
import { StoredAccounts } from './protocols/accounts/StoredAccounts';
import { StoredFiles } from './protocols/files/StoredFiles';
import { PushPost } from './protocols/push/PushPost';
import type { Storage } from './storage';

/** What the backend's own code works with, and the protocols beneath it. */
export interface Services extends BackendServices {
  documents: Documents;
  accounts: StoredAccounts;
  files: StoredFiles;
  push: PushPost;
  events: EventQueue;
}

export function createServices({ database, blobs }: Storage, backend: Backend | null): Services {
  // The callback uses the services declared further down, so the queue must not call it before
  // this function has finished; the server starts the queue afterwards. Without a backend there is
  // no callback at all.
  const events = new EventQueue(
    database,
    backend && ((id, event) => react(backend, services, id, event)),
  );
  const documents = new Documents(database, (changes) =>
    events.rowsFor(changes.map((change) => ({ kind: 'change', ...change }))),
  );
  const services: Services = {
    documents,
    records: new StoredRecords(documents),
    accounts: new StoredAccounts(database, events),
    files: new StoredFiles(database, blobs),
    push: new PushPost(database),
    events,
  };
  return services;
}

/**
 * Answers the handler's promise, so that the queue can wait for it and notice a failure.
 */
async function react(backend: Backend, services: BackendServices, id: string, event: BackendEvent) {
  switch (event.kind) {
    case 'change': {
      const { path, before, after } = event;
      const change = { id, path, before: fieldsOf(before), after: fieldsOf(after) };
      return backend.onChange(change, services);
    }
    case 'upload':
      return backend.onUpload(event.path, services);
    case 'accountDeleted':
      return backend.onAccountDeleted?.(event.uid, services);
  }
}

/**
 * Null stays null, which lets a handler tell a missing side of a change from an empty document.
 */
function fieldsOf(document: StoredDocument | null) {
  return document && plainForm(document.fields);
}
