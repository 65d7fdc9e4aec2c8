import { createServer } from 'node:http';
import type { Backend, BackendServices } from './backend';
import type { BackendEvent } from './database/BackendEvent';
import { Documents } from './database/Documents';
import { EventQueue } from './database/EventQueue';
import { plainForm } from './database/documentForms';
import type { StoredDocument } from './database/StoredDocument';
import { StoredRecords } from './database/StoredRecords';
import { accountsRoute } from './protocols/accounts/accountsRoute';
import { mailRoutes } from './protocols/accounts/mailRoutes';
import { Sessions } from './protocols/accounts/Sessions';
import { SignedTokens } from './protocols/accounts/SignedTokens';
import { SignIn } from './protocols/accounts/SignIn';
import { StoredAccounts } from './protocols/accounts/StoredAccounts';
import { acceptSockets } from './protocols/acceptSockets';
import type { AppServer } from './protocols/AppServer';
import { appRoute } from './protocols/appRoute';
import { callableRoute } from './protocols/callables/callableRoute';
import { fileRoute } from './protocols/files/fileRoute';
import { StoredFiles } from './protocols/files/StoredFiles';
import { uploadRoute } from './protocols/files/uploadRoute';
import { Uploads } from './protocols/files/Uploads';
import { ChannelRoute } from './protocols/firestore/ChannelRoute';
import { documentsRoute } from './protocols/firestore/documentsRoute';
import { GuardedDocuments } from './protocols/firestore/GuardedDocuments';
import { ListenConversation } from './protocols/firestore/ListenConversation';
import { WriteConversation } from './protocols/firestore/WriteConversation';
import { handleRequests, type NetworkFlags } from './protocols/http/handleRequests';
import { linkRoutes } from './protocols/links/linkRoutes';
import { PushPost } from './protocols/push/PushPost';
import { pushRoutes } from './protocols/push/pushRoutes';
import { openStorage, type Snapshot } from './storage';

export interface ServerOptions {
  /** Any free one when left out. */
  port?: number;
  /** Where it listens: on this machine only, unless asked otherwise. */
  host?: string;
  /** Where the data is kept; in memory only when it is null. */
  folder?: string | null;
  /** What a new world of data begins with. */
  snapshot?: Snapshot;
  /** The built browser version of the app. */
  appFolder?: string;
  /** Where the app comes from instead. */
  appServer?: AppServer;
  /** Without it everything is allowed and nothing happens by itself. */
  backend?: Backend;
}

export interface Server {
  port: number;
  url: string;
  services: BackendServices;
  flags: NetworkFlags;
  /** Resolves when the backend has reacted to everything that happened so far. */
  settle(): Promise<void>;
  snapshot(): Snapshot;
  stop(): Promise<void>;
}

export async function startServer(options: ServerOptions = {}): Promise<Server> {
  const { host = '127.0.0.1', backend } = options;
  const app = options.appServer ?? options.appFolder;
  const { database, blobs, close } = await openStorage(
    options.folder ?? null,
    options.snapshot ?? null,
  );

  const events = new EventQueue(database, (id, event) => react(id, event));
  const documents = new Documents(database, (changes) =>
    events.rowsFor(changes.map((change) => ({ kind: 'change', ...change }))),
  );
  const records = new StoredRecords(documents);
  const accounts = new StoredAccounts(database, events);
  const files = new StoredFiles(database, blobs);
  const push = new PushPost(database);
  const services: BackendServices = { records, accounts, files, push };
  const react = reactionsOf(backend, services);

  const sessions = new Sessions(accounts, new SignedTokens(database));
  const callerOf = (authorization: string | undefined) => sessions.callerOf(authorization);
  const access = backend?.access ?? null;
  const guarded = new GuardedDocuments(documents, records, access);
  const channels = new ChannelRoute((kind, channel, authorization) => {
    const caller = sessions.followCaller(authorization);
    return kind === 'Listen'
      ? new ListenConversation(channel, documents, guarded, caller)
      : new WriteConversation(channel, guarded, caller);
  });
  const flags: NetworkFlags = { stall: false, delay: 0 };
  const routes = [
    channels,
    documentsRoute(documents, guarded, callerOf),
    accountsRoute(new SignIn(database, accounts, sessions)),
    callableRoute(backend?.callables ?? {}, services, callerOf),
    uploadRoute(new Uploads(files, events, access, records), callerOf),
    fileRoute(files),
    ...mailRoutes(database, accounts),
    ...pushRoutes(push),
    ...linkRoutes(database),
    ...(app === undefined ? [] : [appRoute(app)]),
  ];

  const server = createServer(handleRequests(routes, flags));
  // Longer than browsers keep unused connections, so that none is cut while a request sets out.
  server.keepAliveTimeout = 60_000;
  acceptSockets(server, push, options.appServer ?? null);
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port ?? 0, host, resolve);
  }).catch((error) => {
    close();
    throw error;
  });
  events.start();

  const address = server.address();
  const port = typeof address === 'object' && address ? address.port : 0;
  return {
    port,
    url: `http://localhost:${port}`,
    services,
    flags,
    settle: () => events.settle(),
    snapshot: () => ({ rows: database.rows(), blobs }),
    async stop() {
      channels.closeAll();
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await Promise.all([closed, events.stop()]);
      close();
    },
  };
}

function reactionsOf(backend: Backend | undefined, services: BackendServices) {
  const fieldsOf = (document: StoredDocument | null) => document && plainForm(document.fields);
  return async (id: string, event: BackendEvent): Promise<void> => {
    if (!backend) return;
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
  };
}
