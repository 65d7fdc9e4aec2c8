/*
 * Calls the user and like callables through real Firebase clients against one running server, then
 * looks into its records to see what was stored. The server starts from the rows of a small world
 * with one catch, c1 by Ana, and four people sign in before the first test. The tests share this
 * state and depend on their order: blocking Mihai needs the like he gave in the first test, and
 * Ana's account goes last because c1 goes with it.
 */
import { deleteApp } from 'firebase/app';
import { signInWithEmailAndPassword } from 'firebase/auth';
import { httpsCallable } from 'firebase/functions';
import { type Client, connectClient } from '../../tests/support/connectClient';
import { addCatch, newWorld, TODAY } from '../duties/testWorld';
import { lumaroBackend } from '../lumaroBackend';
import { MemoryBlobs } from '../protocols/files/Blobs';
import { type Server, startServer } from '../server';

/**
 * Half a second past 18:00 UTC on 12 June 2025: 1_749_751_200 * 1000 + 500_000_000 / 1e6 gives
 * 1_749_751_200_500 milliseconds. It lies in the past, so `momentAt` keeps it instead of taking
 * the present time.
 */
const moment = { seconds: 1_749_751_200, nanoseconds: 500_000_000 };
const feed = { uuid: 'c1', type: 'catch' };
/**
 * The user carries nothing but an id here; the first name that a test finds in the stored like was
 * added by the server.
 */
const likeBy = (uuid: string) => ({
  uuid: `like-${uuid}`,
  createdAt: moment,
  updatedAt: moment,
  user: { uuid },
  feed,
});

let server: Server;
const clients: { [uid: string]: Client } = {};

beforeAll(async () => {
  const world = newWorld();
  world.write([addCatch('c1', 'ana')], TODAY);
  const snapshot = { rows: world.database.rows(), blobs: new MemoryBlobs() };
  server = await startServer({ backend: lumaroBackend, snapshot });
  for (const uid of ['ana', 'ion', 'mihai', 'dan']) {
    const email = `${uid}@lumaro.test`;
    server.services.accounts.create({ uid, email, password: 'parola1' });
    clients[uid] = connectClient(server);
    await signInWithEmailAndPassword(clients[uid].auth, email, 'parola1');
  }
});

afterAll(async () => {
  await Promise.all(Object.values(clients).map(({ app }) => deleteApp(app)));
  await server.stop();
});

/**
 * A `RequestError` of the server arrives as a rejection whose message contains its text, such as
 * noData, and the tests match on that.
 */
async function call(uid: string, name: string, payload: unknown): Promise<unknown> {
  const client = clients[uid];
  if (!client) throw new Error(`${uid} has no phone`);
  return (await httpsCallable(client.functions, name)(payload)).data;
}

/**
 * Reads the server's own records, not through a client.
 */
const found = (path: string) => server.services.records.get(path);

it('counts likes that arrive at the same time, each once', async () => {
  // Ion asks twice, so four calls make three likes. Refusals are turned into their messages, as
  // `Promise.all` would otherwise reject at the first one and hide the other answers.
  const likes = ['ana', 'ion', 'mihai', 'ion'].map((uid) =>
    call(uid, 'callableCreateLike', likeBy(uid)).then(
      () => 'liked',
      (error: Error) => error.message,
    ),
  );
  const answers = await Promise.all(likes);
  expect(answers.filter((answer) => answer === 'liked')).toHaveLength(3);
  expect(answers.filter((answer) => answer.includes('likeAlreadyExists'))).toHaveLength(1);
  // The app asks for the mark as soon as it has the answer.
  expect(found('users/ion/liked_feeds/c1')).not.toBeNull();
  await server.settle();
  expect(found('all_feeds/c1')).toMatchObject({ likeCount: 3 });
  expect(found('catches/c1/likes/ion')).toMatchObject({
    createdAt: new Date('2025-06-12T18:00:00.500Z'),
    user: { firstName: 'Ion' },
    feed,
  });

  const unlike = { user: { uuid: 'ion' }, feed: { uuid: 'c1' } };
  // The same unlike twice at once: both calls succeed, but the count may fall only from 3 to 2.
  await Promise.all([1, 2].map(() => call('ion', 'callableDeleteLike', unlike)));
  await server.settle();
  expect(found('all_feeds/c1')).toMatchObject({ likeCount: 2 });
});

it('creates the user of an account once, and answers it again when asked again', async () => {
  // The email is deliberately Ana's: the answer must show the one that belongs to Dan's account.
  const signUp = {
    uuid: 'dan',
    createdAt: moment,
    email: 'ana@lumaro.test',
    firstName: 'Dănuț',
    lastName: null,
    username: 'dan',
    referrerId: 'ana',
  };
  const first = await call('dan', 'callableCreateUser', signUp);
  await server.settle();
  const again = await call('dan', 'callableCreateUser', { ...signUp, firstName: 'Alt nume' });
  expect(first).toMatchObject({
    uuid: 'dan',
    email: 'dan@lumaro.test',
    firstName: 'Dănuț',
    createdAt: moment,
    catchCount: 0,
  });
  // The second call changes nothing, so the first name stays. The search words were empty when the
  // user was created and have been filled in by the time `settle` resolves.
  expect(again).toMatchObject({ firstName: 'Dănuț', searchWords: ['danut', 'dan'] });
  expect(found('users/ana')).toMatchObject({ experience: { pointCount: 35 } });
});

it('takes only texts for names, and none without end', async () => {
  const { accounts } = server.services;
  const uid = accounts.create({ email: 'vio@lumaro.test', password: 'parola1' });
  // Kept among the clients so that `afterAll` closes this app too.
  const vio = (clients.vio = connectClient(server));
  await signInWithEmailAndPassword(vio.auth, 'vio@lumaro.test', 'parola1');
  const endless = 'o'.repeat(50_000);
  // The fish takes two UTF-16 units, the 100th and 101st, so a cut after 100 units would split it.
  // The stored name must end before it, with 99 letters.
  const firstName = `${'o'.repeat(99)}🎣${endless}`;
  const signUp = { uuid: uid, createdAt: { seconds: -1e11, nanoseconds: 0 }, firstName };
  // Unlike the names, a referrer's id isn't shortened, so the whole call is refused. No user is
  // stored by it, which lets the next call create one for the same account.
  const endlessId = { ...signUp, referrerId: endless };
  await expect(call('vio', 'callableCreateUser', endlessId)).rejects.toThrow('noData');
  const offTheMap = { latitude: 9999, longitude: 0 };
  // A map in place of a text becomes null, the lone half of a character becomes U+FFFD, and the
  // negative `createdAt` gives way to the present time.
  await call('vio', 'callableCreateUser', {
    ...signUp,
    lastName: offTheMap,
    username: 'vio\ud83c',
  });
  expect(found(`users/${uid}`)).toMatchObject({
    firstName: 'o'.repeat(99),
    lastName: null,
    username: 'vio\ufffd',
  });
  expect(Number(found(`users/${uid}`)?.createdAt)).toBeGreaterThan(0);
  const endlessLike = { ...likeBy('ion'), uuid: endless };
  await expect(call('ion', 'callableCreateLike', endlessLike)).rejects.toThrow('noUuid');
});

// Ion makes each of these calls. The first four name somebody else; the later ones fail on a
// missing payload, an item that doesn't exist, a type without a collection, an id that contains
// slashes, and no id at all.
it.each([
  ['callableDeleteUser', { uuid: 'ana' }, 'disabledUser'],
  ['callableCreateUser', { uuid: 'new' }, 'disabledUser'],
  ['callableCreateLike', likeBy('ana'), 'disabledUser'],
  ['callableDeleteLike', { user: { uuid: 'ana' }, feed: { uuid: 'c1' } }, 'disabledUser'],
  ['callableCreateLike', null, 'noData'],
  ['callableCreateLike', { ...likeBy('ion'), feed: { uuid: 'gone', type: 'catch' } }, 'noData'],
  [
    'callableCreateLike',
    { ...likeBy('ion'), feed: { uuid: 'c1', type: 'trip' } },
    'noCollectionsField',
  ],
  [
    'callableCreateLike',
    { ...likeBy('ion'), feed: { uuid: 'c1/likes/ana', type: 'catch' } },
    'noUuid',
  ],
  ['callableDeleteUser', {}, 'noUuid'],
])('refuses %s of Ion with %j', async (name, payload, message) => {
  await expect(call('ion', name, payload)).rejects.toThrow(message);
});

it('refuses a blocked account', async () => {
  // Mihai signed in before he was blocked, so it is the call that must be refused. His mark from
  // the first test shows that nothing was removed.
  server.services.accounts.setDisabled('mihai', true);
  const unlike = { user: { uuid: 'mihai' }, feed: { uuid: 'c1' } };
  await expect(call('mihai', 'callableDeleteLike', unlike)).rejects.toThrow('disabledUser');
  expect(found('users/mihai/liked_feeds/c1')).not.toBeNull();
});

it('deletes an account with everything in it', async () => {
  await call('ana', 'callableDeleteUser', { uuid: 'ana' });
  await server.settle();
  expect(found('users/ana')).toBeNull();
  expect(found('all_feeds/c1')).toBeNull();
  const { auth } = (clients.visitor = connectClient(server));
  await expect(signInWithEmailAndPassword(auth, 'ana@lumaro.test', 'parola1')).rejects.toThrow();
});
