/*
 * Checks listeners of the real SDK in two hard situations: many clients that write and listen at
 * once, and a server that goes away and comes back. Each test starts its own server and waits for
 * the listeners' latest state instead of counting snapshots, as their number depends on timing.
 */
import { deleteApp } from 'firebase/app';
import {
  collection,
  doc,
  limit,
  onSnapshot,
  orderBy,
  query,
  type QuerySnapshot,
  setDoc,
} from 'firebase/firestore';
import { connectClient } from '../../../tests/support/connectClient';
import { until } from '../../../tests/support/until';
import { startServer } from '../../server';

test('fifty clients at once see a write', async () => {
  const server = await startServer();
  const clients = Array.from({ length: 50 }, () => connectClient(server));
  const seen = clients.map(() => 0);
  const stops = clients.map(({ firestore }, i) => {
    const newest = query(collection(firestore, 'posts'), orderBy('at', 'desc'), limit(10));
    // Each client writes a single post, so a full page of ten proves that it also heard of the
    // others' writes.
    return onSnapshot(newest, ({ size }) => {
      seen[i] = size;
    });
  });
  await Promise.all(
    clients.map(({ firestore }, i) => setDoc(doc(firestore, `posts/p${i}`), { at: i })),
  );
  await until(() => seen.every((size) => size === 10));
  for (const stop of stops) stop();
  await Promise.all(clients.map(({ app }) => deleteApp(app)));
  await server.stop();
});

test('a listener goes on after a restart, also with what was deleted meanwhile', async () => {
  const before = await startServer();
  // The second server must take the same port, as the client keeps trying the address it knows.
  const { port } = before;
  const { records } = before.services;
  for (const id of ['a', 'b']) records.commit([{ set: `posts/${id}`, fields: {} }]);
  const client = connectClient(before);
  let posts: string[] = [];
  // Without this the SDK would not report that an unchanged result now comes from the server and
  // no longer from the cache.
  const options = { includeMetadataChanges: true };
  const stop = onSnapshot(
    collection(client.firestore, 'posts'),
    options,
    (answer: QuerySnapshot) => {
      // While the server is away the SDK answers from its cache; such answers say nothing about
      // the restart.
      if (!answer.metadata.fromCache) posts = answer.docs.map(({ id }) => id);
    },
  );
  await until(() => posts.length === 2);
  await before.stop();

  const after = await startServer({ port, snapshot: before.snapshot() });
  // The client still knows "a" from before, so it has to learn of the deletion as well as of the
  // new "c".
  after.services.records.commit([{ delete: 'posts/a' }, { set: 'posts/c', fields: {} }]);
  await until(() => posts.join() === 'b,c');
  stop();
  await deleteApp(client.app);
  await after.stop();
});
