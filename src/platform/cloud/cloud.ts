import { type FirebaseApp, _getProvider, initializeApp, setLogLevel } from 'firebase/app';
import {
  type Auth,
  type Persistence,
  connectAuthEmulator,
  inMemoryPersistence,
  initializeAuth,
} from 'firebase/auth';
import {
  type Firestore,
  type FirestoreSettings,
  connectFirestoreEmulator,
  disableNetwork,
  enableNetwork,
  initializeFirestore,
  memoryEagerGarbageCollector,
  memoryLocalCache,
} from 'firebase/firestore';
import { type Functions, connectFunctionsEmulator, getFunctions } from 'firebase/functions';
import { type FirebaseStorage, connectStorageEmulator, getStorage } from 'firebase/storage';
import { cloudProject } from './cloudProject';
import { hasConnection, observeConnection } from './connection';
import { limitCommits } from './limitCommits';
import { restoreAtOnce } from './restoreAtOnce';
import { signInStorage } from './signInStorage';

const LOCAL_PROJECT = {
  apiKey: 'local',
  projectId: 'lumaro-local',
  storageBucket: 'lumaro-local.appspot.com',
};

interface Cloud {
  app: FirebaseApp;
  auth: Auth;
  /** Signs people in without anybody noticing. */
  entrance: Auth;
  /** Reads and listens. */
  firestore: Firestore;
  /** Writes: until the SDK has an answer to a write, it does nothing else there. */
  writing: Firestore;
  storage: FirebaseStorage;
  /** Where the local backend answers; null for a project in the cloud. */
  localAddress: URL | null;
}

let cloud: Cloud | null = null;

/** The connection to the cloud, made at first use. */
export function getCloud(): Cloud {
  cloud ??= connect();
  return cloud;
}

export function getRegion(region: string): Functions {
  const { app, localAddress } = getCloud();
  const functions = getFunctions(app, region);
  if (localAddress) connectFunctionsEmulator(functions, ...hostAndPort(localAddress));
  return functions;
}

function connect(): Cloud {
  // Every refusal reaches the caller; the SDK's own lines would repeat it with the document's content.
  setLogLevel('silent');
  limitCommits();
  const project = cloudProject();
  const localAddress = project.kind === 'local' ? new URL(project.address) : null;
  const options = project.kind === 'cloud' ? project.options : LOCAL_PROJECT;
  const app = initializeApp(options);
  const auth = restoreAtOnce(() => openAuth(app, signInStorage(), localAddress));
  const entrance = openAuth(initializeApp(options, 'entrance'), inMemoryPersistence, localAddress);
  const firestore = initializeFirestore(app, databaseSettings());
  const writing = _getProvider(app, 'firestore').initialize({ options: databaseSettings() });
  const storage = getStorage(app);
  if (localAddress) {
    const address = hostAndPort(localAddress);
    connectFirestoreEmulator(firestore, ...address);
    connectFirestoreEmulator(writing, ...address);
    connectStorageEmulator(storage, ...address);
  }
  followConnection(firestore);
  return { app, auth, entrance, firestore, writing, storage, localAddress };
}

/** Nothing is kept on the device, so that every answer is the server's own. */
function databaseSettings(): FirestoreSettings {
  const localCache = memoryLocalCache({ garbageCollector: memoryEagerGarbageCollector() });
  return { localCache, ignoreUndefinedProperties: true };
}

function openAuth(
  app: FirebaseApp,
  persistence: Persistence | Persistence[],
  localAddress: URL | null,
): Auth {
  const auth = initializeAuth(app, { persistence });
  if (localAddress) connectAuthEmulator(auth, localAddress.origin, { disableWarnings: true });
  return auth;
}

function hostAndPort(address: URL): [host: string, port: number] {
  const defaultPort = address.protocol === 'https:' ? 443 : 80;
  return [address.hostname, Number(address.port) || defaultPort];
}

/** On phones the SDK learns nothing of the network by itself. */
function followConnection(firestore: Firestore) {
  const follow = (isConnected: boolean) =>
    isConnected ? enableNetwork(firestore) : disableNetwork(firestore);
  if (!hasConnection()) void follow(false);
  observeConnection((isConnected) => void follow(isConnected));
}
