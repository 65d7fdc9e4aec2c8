/*
 * Puts together the routes that stand in for the cloud, from the database, the services and the
 * app's own backend code. Objects that several routes need are made once and shared: the sessions
 * tell callers apart for documents, accounts, callables and uploads alike, and the guarded
 * documents serve both the channel and the plain document requests. The request handler takes the
 * first route that fits, so the order of the list counts where patterns overlap.
 */
import type { Backend } from '../backend';
import type { Database } from '../database/Database';
import type { Services } from '../services';
import { accountsRoute } from './accounts/accountsRoute';
import { mailRoutes } from './accounts/mailRoutes';
import { Sessions } from './accounts/Sessions';
import { SignedTokens } from './accounts/SignedTokens';
import { SignIn } from './accounts/SignIn';
import { callableRoute } from './callables/callableRoute';
import { fileRoute } from './files/fileRoute';
import { uploadRoute } from './files/uploadRoute';
import { Uploads } from './files/Uploads';
import { channelRoute } from './firestore/channelRoute';
import { documentsRoute } from './firestore/documentsRoute';
import { GuardedDocuments } from './firestore/GuardedDocuments';
import { ListenConversation } from './firestore/ListenConversation';
import { WriteConversation } from './firestore/WriteConversation';
import type { Route } from './http/Route';
import { linkRoutes } from './links/linkRoutes';
import { pushRoutes } from './push/pushRoutes';

/** All that the app asks the cloud for. */
export function cloudRoutes(
  database: Database,
  services: Services,
  backend: Backend | null,
): Route[] {
  const { documents, records, accounts, files, push, events } = services;
  // Without a backend, null is passed on as the access rules, and the callables below are an empty
  // list of names.
  const access = backend?.access ?? null;
  const sessions = new Sessions(accounts, new SignedTokens(database));
  const guarded = new GuardedDocuments(documents, records, access, backend?.indexes);
  return [
    channelRoute((kind, channel, authorization) => {
      // Each conversation follows its own caller, from the authorization that its channel came
      // with.
      const caller = sessions.followCaller(authorization);
      return kind === 'Listen'
        ? new ListenConversation(channel, documents, guarded, caller)
        : new WriteConversation(channel, guarded, caller);
    }),
    documentsRoute(documents, guarded, sessions),
    accountsRoute(new SignIn(database, accounts, sessions)),
    callableRoute(backend?.callables ?? {}, services, sessions),
    uploadRoute(new Uploads(files, events, access, records), sessions),
    fileRoute(files),
    ...mailRoutes(database, accounts),
    ...pushRoutes(push),
    ...linkRoutes(database),
  ];
}
