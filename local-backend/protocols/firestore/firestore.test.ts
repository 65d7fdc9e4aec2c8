/*
 * Runs the real Firestore SDK against a local server and checks what comes back, what is stored
 * and what is refused. Two clients share one server for the whole run, so each test keeps to
 * collections of its own, apart from those on the refused "secrets". Some tests write or read
 * through the server's own records instead of the SDK: that skips the access rules and shows what
 * is really stored. The order within the live-update test matters, as each step waits for the
 * snapshot of the one before.
 */
import { deleteApp } from 'firebase/app';
import {
  arrayRemove,
  arrayUnion,
  collection,
  collectionGroup,
  doc,
  type DocumentData,
  endBefore,
  GeoPoint,
  getDoc,
  getDocs,
  limit,
  onSnapshot,
  orderBy,
  query,
  type QueryConstraint,
  type QuerySnapshot,
  runTransaction,
  setDoc,
  startAfter,
  Timestamp,
  updateDoc,
  where,
} from 'firebase/firestore';
import { type Client, connectClient } from '../../../tests/support/connectClient';
import { freeBackend } from '../../../tests/support/freeBackend';
import { type Server, startServer } from '../../server';

let server: Server;
/**
 * With a second client, a test can read what the first one wrote from the server and not from the
 * writer's own local cache.
 */
let ana: Client;
let ion: Client;

beforeAll(async () => {
  server = await startServer({
    backend: {
      ...freeBackend,
      indexes: [
        {
          collectionGroup: 'fish',
          queryScope: 'COLLECTION',
          fields: [
            { fieldPath: 'water', order: 'ASCENDING' },
            { fieldPath: 'weight', order: 'ASCENDING' },
          ],
        },
      ],
      access: {
        ...freeBackend.access,
        mayRead: (_caller, path) => !path.startsWith('secrets/'),
        // A query is asked about by its collection's path, which has no slash after it, so the
        // prefix used for documents would not match here.
        mayQuery: (_caller, path) => path !== 'secrets',
        // `before` is empty for a document that doesn't exist yet, hence the optional access:
        // creating is allowed, changing a locked document is not.
        mayWrite: (_caller, path, before) => !path.startsWith('secrets/') && !before?.isLocked,
      },
    },
  });
  ana = connectClient(server);
  ion = connectClient(server);
});

afterAll(async () => {
  // The clients go first, so that none is left trying to reach a server that has stopped.
  await Promise.all([deleteApp(ana.app), deleteApp(ion.app)]);
  await server.stop();
});

test('a document comes back as it was written', async () => {
  // Covers the kinds of values side by side, with some awkward ones: text beyond ASCII, a list
  // within a map within a list, and a field name with a dot in it. `__proto` is allowed because
  // reserved names also end in two underscores.
  const fields = {
    text: 'Ștefan 🎣',
    number: 2.5,
    whole: -3,
    yes: true,
    nothing: null,
    time: new Timestamp(1_700_000_000, 123_456_000),
    place: new GeoPoint(44.4, 26.1),
    list: [1, 'two', { three: [] }],
    map: { 'with.dot': 1, __proto: {} },
  };
  await setDoc(doc(ana.firestore, 'values/v1'), fields);
  expect((await getDoc(doc(ion.firestore, 'values/v1'))).data()).toEqual(fields);
});

test('an update changes single fields, also within lists', async () => {
  const user = doc(ana.firestore, 'users/u1');
  await setDoc(user, { name: 'Ana', settings: { likes: true, comments: true }, tokens: ['a'] });
  // The dotted key changes one entry of the map and leaves `comments` alone. The union adds only
  // what is new: ['a'] becomes ['a', 'b'], and the removal below leaves ['b'].
  await updateDoc(user, { 'settings.likes': false, tokens: arrayUnion('a', 'b') });
  await updateDoc(user, { tokens: arrayRemove('a') });
  expect(server.services.records.get('users/u1')).toEqual({
    name: 'Ana',
    settings: { likes: false, comments: true },
    tokens: ['b'],
  });
});

test('a document has at most 1 MiB', async () => {
  // "ș" takes two bytes in UTF-8, so half as many characters fill `length` bytes. The length has
  // to be even.
  const write = (length: number) =>
    setDoc(doc(ana.firestore, 'long/text'), { text: 'ș'.repeat(length / 2) });
  // Beside the text there are its end, the field's name, the path and what each document takes.
  const most = 1_048_576 - 1 - 5 - 26 - 32;
  await write(most);
  // Two bytes more are one more "ș", the smallest step that this text can grow by.
  await expect(write(most + 2)).rejects.toMatchObject({ code: 'invalid-argument' });
});

test.each<[string, (names: string[]) => DocumentData]>([
  ['fields', (names) => Object.fromEntries(names.map((name) => [name, 1]))],
  ['changed lists', (names) => Object.fromEntries(names.map((name) => [name, arrayUnion(1)]))],
  ['new values in a list', (names) => ({ names: arrayUnion(...names) })],
])('one update has at most 500 %s', async (_what, changesOf) => {
  // One name too many on purpose: without the first, exactly 500 remain, which must still pass.
  const names = Array.from({ length: 501 }, (_, i) => `f${i}`);
  const write = (path: string, some: string[]) =>
    setDoc(doc(ana.firestore, path), changesOf(some), { merge: true });
  await write('wide/document', names.slice(1));
  // Refused before the rules are asked, as what they are asked about takes long to make.
  await expect(write('secrets/s1', names)).rejects.toMatchObject({ code: 'invalid-argument' });
});

test('a huge document is not changed in many steps at once', async () => {
  // The text alone stays under the limit of 1 MiB, and a hundred short names don't lift it over.
  // What gets the second write refused is therefore the number of steps on such a large document,
  // not its size.
  const text = 'o'.repeat(1_000_000);
  const write = (names: string[]) =>
    setDoc(doc(ana.firestore, 'huge/document'), { text, names: arrayUnion(...names) });
  await write(['Ana', 'Ion']);
  const names = Array.from({ length: 100 }, (_, i) => `f${i}`);
  await expect(write(names)).rejects.toMatchObject({ code: 'invalid-argument' });
});

describe('queries', () => {
  // The gaps matter: "crap" and "salau" lack `water` while "caras" has it as null, "salau" lacks
  // `weight`, and "stiuca" has a text for its weight where others have a number.
  const fish = {
    crap: { weight: 4, words: ['crap', 'auriu'] },
    caras: { weight: 1, words: ['caras', 'auriu'], water: null },
    somn: { weight: 30, words: ['somn'], water: 'w1' },
    stiuca: { weight: 'unknown', water: 'w1' },
    salau: { words: ['salau'] },
  };

  beforeAll(() => {
    const writes = Object.entries(fish).map(([id, fields]) => ({ set: `fish/${id}`, fields }));
    server.services.records.commit(writes);
  });

  // Numbers sort before texts, so "stiuca" comes last by weight, and first downwards. A range such
  // as `>= 4` still leaves it out, as its weight is no number. The case with two conditions relies
  // on the index over `water` and `weight` set up at the top.
  test.each<[string, QueryConstraint[], string[]]>([
    ['everything, by id', [], ['caras', 'crap', 'salau', 'somn', 'stiuca']],
    [
      'an order leaves out who lacks the field',
      [orderBy('weight')],
      ['caras', 'crap', 'somn', 'stiuca'],
    ],
    ['downwards', [orderBy('weight', 'desc'), limit(2)], ['stiuca', 'somn']],
    ['equal', [where('water', '==', 'w1')], ['somn', 'stiuca']],
    ['equal to null', [where('water', '==', null)], ['caras']],
    ['a range keeps to its kind', [where('weight', '>=', 4)], ['crap', 'somn']],
    ['below', [where('weight', '<', 30), orderBy('weight', 'desc')], ['crap', 'caras']],
    ['a word', [where('words', 'array-contains', 'auriu')], ['caras', 'crap']],
    ['any word', [where('words', 'array-contains-any', ['somn', 'crap'])], ['crap', 'somn']],
    ['one of', [where('weight', 'in', [1, 30])], ['caras', 'somn']],
    ['between cursors', [orderBy('weight'), startAfter(1), endBefore('unknown')], ['crap', 'somn']],
    ['two conditions', [where('water', '==', 'w1'), where('weight', '>', 0)], ['somn']],
  ])('%s', async (_name, constraints, expected) => {
    const found = await getDocs(query(collection(ana.firestore, 'fish'), ...constraints));
    // The order counts as well as the content; where a query names none, the documents come by id.
    expect(found.docs.map(({ id }) => id)).toEqual(expected);
  });

  test('that need an index which is not there are refused, and the console says which', async () => {
    // Keeps the expected message out of the test's output and records it for the check below.
    const log = jest.spyOn(console, 'error').mockReturnValue();
    // The same fields as in the index there is, but with the weight downwards. The ascending index
    // doesn't serve this.
    const constraints = [where('water', '==', 'w1'), orderBy('weight', 'desc')];
    const found = getDocs(query(collection(ana.firestore, 'fish'), ...constraints));
    await expect(found).rejects.toMatchObject({ code: 'failed-precondition' });
    expect(log.mock.lastCall?.[0]).toContain('"weight","order":"DESCENDING"');
    log.mockRestore();
  });

  test('over collections of one name at many places are refused', async () => {
    const everywhere = getDocs(collectionGroup(ana.firestore, 'fish'));
    await expect(everywhere).rejects.toMatchObject({ code: 'invalid-argument' });
  });

  test('with more than 30 values to choose from are refused', async () => {
    // The weights 0 to 30 are 31 values, one more than allowed.
    const weights = Array.from({ length: 31 }, (_, weight) => weight);
    const found = getDocs(query(collection(ana.firestore, 'fish'), where('weight', 'in', weights)));
    await expect(found).rejects.toMatchObject({ code: 'invalid-argument' });
  });

  test('the next page begins after a document', async () => {
    const byWeight = query(collection(ana.firestore, 'fish'), orderBy('weight'), limit(2));
    const { docs } = await getDocs(byWeight);
    // The SDK turns the document into a cursor of its weight and its name. The first page holds
    // "caras" (1) and "crap" (4), so the next one begins at "somn" (30).
    const next = await getDocs(query(byWeight, startAfter(docs[1])));
    expect(next.docs.map(({ id }) => id)).toEqual(['somn', 'stiuca']);
  });
});

test('what one client writes, the other sees: also what slides into and out of its page', async () => {
  const posts = collection(ana.firestore, 'posts');
  const steps: string[][] = [];
  const newest = query(collection(ion.firestore, 'posts'), orderBy('at', 'desc'), limit(2));
  // Waits until the listener has been called `count` times, then gives the changes of that call.
  // Counting from one, it can't mistake an earlier snapshot for the awaited one.
  const seen = async (count: number) => {
    while (steps.length < count) await new Promise((resolve) => setTimeout(resolve, 5));
    return steps[count - 1];
  };
  // Both posts are stored before anybody listens, so the first snapshot brings them together.
  for (const at of [1, 2]) await setDoc(doc(posts, `p${at}`), { at });
  const stop = onSnapshot(newest, (page) => steps.push(changesIn(page)));

  expect(await seen(1)).toEqual(['added p2', 'added p1']);
  await setDoc(doc(posts, 'p3'), { at: 3 });
  // The page holds two posts: p3 enters at the top and pushes p1 out at the bottom.
  expect(await seen(2)).toEqual(['removed p1', 'added p3']);
  // `likes` plays no part in the order, so the post stays in its place and is merely reported as
  // modified.
  await updateDoc(doc(posts, 'p2'), { likes: 1 });
  expect(await seen(3)).toEqual(['modified p2']);
  // Deleted on the server and not by a client. The page then has room again, and p1 must come back
  // although nobody wrote to it.
  server.services.records.commit([{ delete: 'posts/p3' }]);
  expect(await seen(4)).toEqual(['removed p3', 'added p1']);
  stop();
});

function changesIn(page: QuerySnapshot<DocumentData>): string[] {
  return page.docChanges().map(({ type, doc: { id } }) => `${type} ${id}`);
}

test('transactions of two clients at once lose nothing', async () => {
  server.services.records.commit([{ set: 'counters/c1', fields: { count: 0 } }]);
  // Reads and then writes what it read plus one, so two runs that start from the same count would
  // lose one increment. The SDK runs the function again when its commit fails because the document
  // has changed meanwhile.
  const increment = ({ firestore }: Client) =>
    runTransaction(firestore, async (transaction) => {
      const counter = doc(firestore, 'counters/c1');
      const count = (await transaction.get(counter)).get('count');
      transaction.update(counter, { count: count + 1 });
    });
  // Two of the three come from one client, so transactions within a client compete as well as
  // those between clients.
  await Promise.all([increment(ana), increment(ion), increment(ana)]);
  expect(server.services.records.get('counters/c1')).toEqual({ count: 3 });
});

describe('what the rules refuse', () => {
  const refusal = expect.objectContaining({ code: 'permission-denied' });

  test('reads, queries and writes', async () => {
    const secret = doc(ana.firestore, 'secrets/s1');
    await expect(getDoc(secret)).rejects.toEqual(refusal);
    await expect(getDocs(collection(ana.firestore, 'secrets'))).rejects.toEqual(refusal);
    await expect(setDoc(secret, { text: 'mine' })).rejects.toEqual(refusal);
    // Not even that there is none.
    await expect(updateDoc(secret, { text: 'mine' })).rejects.toEqual(refusal);
    // A read in a transaction comes as a batchGet request and not through the listen channel as
    // `getDoc` does, so the refusal has to work there separately.
    const read = runTransaction(ana.firestore, (transaction) => transaction.get(secret));
    await expect(read).rejects.toEqual(refusal);
  });

  test('one refused write takes the others of its transaction along', async () => {
    // Locked through the records, which don't ask the rules. From then on `mayWrite` refuses
    // changes to it.
    server.services.records.commit([{ set: 'catches/c1', fields: { isLocked: true } }]);
    const change = runTransaction(ana.firestore, async (transaction) => {
      // The permitted write stands first: were writes stored one by one, c2 would already exist
      // when c1 is refused.
      transaction.set(doc(ana.firestore, 'catches/c2'), { weight: 1 });
      transaction.set(doc(ana.firestore, 'catches/c1'), { weight: 1 });
    });
    await expect(change).rejects.toEqual(refusal);
    expect(server.services.records.get('catches/c2')).toBeNull();
    // The client is as good as before.
    await setDoc(doc(ana.firestore, 'catches/c3'), { weight: 1 });
  });
});
