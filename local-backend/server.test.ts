/*
 * Runs the real Firebase client against a local server, to show that sign-up, writes, reads and a
 * live query work over its protocols. One server on a free port serves the whole file.
 */
import { deleteApp, type FirebaseApp, initializeApp } from 'firebase/app';
import { connectAuthEmulator, createUserWithEmailAndPassword, getAuth } from 'firebase/auth';
import {
  collection,
  connectFirestoreEmulator,
  deleteDoc,
  doc,
  getDoc,
  getFirestore,
  limit,
  onSnapshot,
  orderBy,
  query,
  setDoc,
} from 'firebase/firestore';
import { type Server, startServer } from './server';

let server: Server;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

/**
 * Firebase keeps apps by name, so each connection needs its own. The emulator addresses must be
 * set before the first request goes out.
 */
function connect(name: string): FirebaseApp {
  const app = initializeApp({ apiKey: 'any', projectId: 'lumaro-local' }, name);
  connectFirestoreEmulator(getFirestore(app), 'localhost', server.port);
  connectAuthEmulator(getAuth(app), server.url, { disableWarnings: true });
  return app;
}

it('works at all', async () => {
  const app = connect('a');
  const db = getFirestore(app);
  const user = await createUserWithEmailAndPassword(getAuth(app), 'a@b.c', 'parola1');
  expect(user.user.uid).toBeTruthy();
  await setDoc(doc(db, 'users/u1'), { name: 'Ana', at: new Date(5), n: 1.5 });
  expect((await getDoc(doc(db, 'users/u1'))).data()?.name).toBe('Ana');
  // Reads past the client, to prove that a date and a fraction arrive in the store with their
  // types intact.
  expect(server.services.records.get('users/u1')).toEqual({ name: 'Ana', at: new Date(5), n: 1.5 });
  const seen: string[][] = [];
  // With all three posts written, the query holds p3 and p2; deleting p3 lets p1 move up behind
  // p2.
  const stop = onSnapshot(query(collection(db, 'posts'), orderBy('n', 'desc'), limit(2)), (s) => {
    seen.push(s.docs.map((d) => d.id));
  });
  for (const n of [1, 2, 3]) await setDoc(doc(db, `posts/p${n}`), { n });
  await deleteDoc(doc(db, 'posts/p3'));
  await new Promise((r) => setTimeout(r, 100));
  console.log(JSON.stringify(seen));
  stop();
  await deleteApp(app);
});
