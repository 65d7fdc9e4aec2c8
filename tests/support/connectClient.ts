import { type FirebaseApp, initializeApp } from 'firebase/app';
import { connectAuthEmulator, getAuth } from 'firebase/auth';
import { connectFirestoreEmulator, getFirestore, setLogLevel } from 'firebase/firestore';
import { connectFunctionsEmulator, getFunctions } from 'firebase/functions';
import { connectStorageEmulator, getStorage } from 'firebase/storage';
import type { Server } from '../../local-backend/server';

// Tests provoke the errors that it would print.
setLogLevel('silent');

let clientCount = 0;

/** A client of its own, with the cloud's plain SDK. End it with `deleteApp`. */
export function connectClient({ port, url }: Pick<Server, 'port' | 'url'>) {
  const app: FirebaseApp = initializeApp(
    { apiKey: 'local', projectId: 'lumaro-local', storageBucket: 'lumaro-local.appspot.com' },
    `client ${++clientCount}`,
  );
  const client = {
    app,
    auth: getAuth(app),
    firestore: getFirestore(app),
    functions: getFunctions(app, 'europe-west1'),
    storage: getStorage(app),
  };
  connectAuthEmulator(client.auth, url, { disableWarnings: true });
  connectFirestoreEmulator(client.firestore, 'localhost', port);
  connectFunctionsEmulator(client.functions, 'localhost', port);
  connectStorageEmulator(client.storage, 'localhost', port);
  return client;
}

export type Client = ReturnType<typeof connectClient>;
