import { FirebaseError } from 'firebase/app';
import { observeInternetReturn } from '@/platform/internet';
import { setConnected } from '../../../tests/support/netInfo';
import { useLocalBackend } from '../../../tests/support/useLocalBackend';
import { until } from '../../../tests/support/until';
import { currentAccount, sendPasswordReset, signInWithEmail, signUpWithEmail } from './accounts';
import { callFunction } from './callables';
import { getCloud } from './cloud';
import type { CloudError } from './CloudError';
import { AnswerLimit } from './connection';
import {
  Timestamp,
  deleteDocument,
  observeDocument,
  observeQuery,
  readDocument,
  readQuery,
  runTransaction,
  setDocument,
  updateDocument,
} from './documents';
import type { DocumentQuery, QuerySnapshot } from './documents.types';
import { uploadFile } from './files';
import { reconnect } from './streams';

const backend = useLocalBackend();

const unavailable = { code: 'firestore/unavailable' };

function at(seconds: number): Timestamp {
  return new Timestamp(seconds, 0);
}

function throwIt(error: CloudError) {
  throw error;
}

/** Writes as somebody else would: past this client. */
function writeElsewhere(path: string, seconds: number) {
  backend.server.services.records.commit([
    { set: path, fields: { createdAt: new Date(seconds * 1000) } },
  ]);
}

function newest(collection: string, limit: number): DocumentQuery {
  return { collection, order: [{ field: 'createdAt', direction: 'desc' }], limit };
}

describe('documents', () => {
  test('are written, read, changed and deleted', async () => {
    await setDocument('catches/c1', { createdAt: at(1), user: { name: 'Ana', age: 30 } });
    await updateDocument('catches/c1', { 'user.name': 'Ana Pop' });
    expect((await readDocument('catches/c1')).data).toEqual({
      createdAt: at(1),
      user: { name: 'Ana Pop', age: 30 },
    });
    await deleteDocument('catches/c1');
    expect((await readDocument('catches/c1')).data).toBeNull();
    await expect(updateDocument('catches/c1', { weight: 2 })).rejects.toMatchObject({
      code: 'firestore/not-found',
    });
  });

  test('are found page by page', async () => {
    for (const second of [1, 2, 3, 4, 5]) writeElsewhere(`pages/p${second}`, second);
    const first = await readQuery(newest('pages', 2));
    const second = await readQuery({ ...newest('pages', 2), startAfter: first[1] });
    expect([...first, ...second].map(({ id }) => id)).toEqual(['p5', 'p4', 'p3', 'p2']);
  });

  test('a transaction rejects with what was thrown inside, and writes nothing', async () => {
    const refusal = new Error('no such catch');
    const change = runTransaction(async (transaction) => {
      transaction.set('catches/c2', { weight: 1 });
      throw refusal;
    });
    await expect(change).rejects.toBe(refusal);
    expect((await readDocument('catches/c2')).data).toBeNull();
  });
});

test('while a write waits for its answer, everything else gets one', async () => {
  const { fetch } = globalThis;
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const network = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    if (String(address).includes(':commit')) await released;
    return fetch(address, options);
  });
  const order: string[] = [];
  const writing = setDocument('slow/w1', { weight: 1 }).then(() => order.push('written'));
  await until(() => network.mock.calls.some(([address]) => String(address).includes(':commit')));
  expect((await readDocument('slow/w1')).data).toBeNull();
  expect(await readQuery(newest('slow', 5))).toEqual([]);
  order.push('read');
  release();
  await writing;
  network.mockRestore();
  expect(order).toEqual(['read', 'written']);
});

test('a read whose connection has fallen silent takes another one', async () => {
  const { fetch } = globalThis;
  const network = jest.spyOn(globalThis, 'fetch').mockImplementation((address, options) => {
    const isFirst = network.mock.calls.length === 1;
    return isFirst ? new Promise(() => {}) : fetch(address, options);
  });
  expect((await readDocument('silent/s1')).data).toBeNull();
  network.mockRestore();
});

test('a database that is out of order counts as one that does not answer', async () => {
  const error = { code: 500, status: 'INTERNAL', message: 'Try again later' };
  const network = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ error }, { status: 500 }));
  await expect(readDocument('broken/b1')).rejects.toMatchObject(unavailable);
  network.mockRestore();
});

test('a read tells what was just written, also when a listener has not heard of it', async () => {
  await setDocument('fresh/f1', { weight: 1 });
  const told: unknown[] = [];
  const stop = observeDocument('fresh/f1', ({ data }) => told.push(data?.weight), throwIt);
  await until(() => told.length === 1);
  await setDocument('fresh/f1', { weight: 2 });
  expect((await readDocument('fresh/f1')).data).toEqual({ weight: 2 });
  stop();
});

describe('listeners', () => {
  test('tell what changed, also what slides into and out of a limited page', async () => {
    for (const second of [1, 2, 3]) writeElsewhere(`feed/f${second}`, second);
    const answers: QuerySnapshot[] = [];
    const stop = observeQuery(newest('feed', 2), (answer) => answers.push(answer), throwIt);
    expect(answers).toHaveLength(0);
    await until(() => answers.length === 1);
    writeElsewhere('feed/f4', 4);
    await until(() => answers.length === 2);
    backend.server.services.records.commit([{ delete: 'feed/f4' }]);
    await until(() => answers.length === 3);
    stop();
    const told = answers.map(({ changes }) =>
      changes.map(({ type, document }) => `${type} ${document.id}`),
    );
    expect(told).toEqual([
      ['added f3', 'added f2'],
      ['removed f2', 'added f4'],
      ['removed f4', 'added f2'],
    ]);
  });

  test('answer for nothing found, and for a missing document', async () => {
    const answers: unknown[] = [];
    const stops = [
      observeQuery(newest('nothing', 2), (answer) => answers.push(answer), throwIt),
      observeDocument('nothing/n1', (document) => answers.push(document.data), throwIt),
    ];
    await until(() => answers.length === 2);
    stops.forEach((stop) => stop());
    expect(answers).toEqual(expect.arrayContaining([null, { documents: [], changes: [] }]));
  });

  test('go on where a document can not be read', async () => {
    writeElsewhere('odd/o1', 1);
    // The SDK throws at dates before the year 1.
    const fields = { createdAt: new Date(2000), capturedAt: new Date('0000-01-01') };
    backend.server.services.records.commit([{ set: 'odd/o2', fields }]);
    const told: unknown[] = [];
    const stops = [
      observeQuery(
        newest('odd', 5),
        ({ documents }) => told.push(documents.map(({ data }) => data)),
        throwIt,
      ),
      observeDocument(
        'odd/o2',
        () => {},
        ({ code }) => told.push(code),
      ),
    ];
    await until(() => told.length === 2);
    stops.forEach((stop) => stop());
    expect(told).toEqual(
      expect.arrayContaining([[null, { createdAt: at(1) }], 'firestore/data-loss']),
    );
  });

  test('are told of a path that is none, after the call', async () => {
    const errors: CloudError[] = [];
    const told = (error: CloudError) => errors.push(error);
    observeQuery(newest('users//catches', 2), () => {}, told);
    observeDocument('users/', () => {}, told);
    expect(errors).toHaveLength(0);
    await until(() => errors.length === 2);
    expect(errors[0]?.code).toBe('firestore/invalid-argument');
  });
});

test('new streams neither cut off a read nor repeat a document', async () => {
  writeElsewhere('streams/s1', 1);
  const answers: unknown[] = [];
  const stop = observeDocument('streams/s1', ({ data }) => answers.push(data), throwIt);
  await until(() => answers.length === 1);
  backend.server.flags.delay = 50;
  const reading = readDocument('streams/s2');
  await reconnect(Date.now());
  expect((await reading).data).toBeNull();
  backend.server.flags.delay = 0;
  writeElsewhere('streams/s1', 2);
  await until(() => answers.length === 2);
  stop();
  expect(answers).toEqual([{ createdAt: at(1) }, { createdAt: at(2) }]);
});

describe('without a connection', () => {
  afterEach(() => setConnected(true));

  test('everything fails at once, and a listener recovers', async () => {
    writeElsewhere('lost/l1', 1);
    setConnected(false);
    const errors: CloudError[] = [];
    const answers: QuerySnapshot[] = [];
    const stop = observeQuery(
      newest('lost', 5),
      (answer) => answers.push(answer),
      (error) => errors.push(error),
    );
    expect(errors).toHaveLength(0);
    await expect(readDocument('lost/l1')).rejects.toMatchObject(unavailable);
    await expect(readQuery(newest('lost', 1))).rejects.toMatchObject(unavailable);
    await expect(setDocument('lost/l2', { weight: 1 })).rejects.toMatchObject(unavailable);
    await expect(callFunction('europe-west1', 'any', {})).rejects.toMatchObject(unavailable);
    await until(() => errors.length === 1);
    setConnected(true);
    await until(() => answers.length === 1);
    stop();
    expect(errors).toHaveLength(1);
    expect(answers[0]?.documents.map(({ id }) => id)).toEqual(['l1']);
  });

  test('a server that never answers ends a read and a write after some seconds', async () => {
    backend.server.flags.stall = true;
    try {
      await Promise.all([
        expect(readDocument('stalled/s1')).rejects.toMatchObject(unavailable),
        expect(setDocument('stalled/s1', { weight: 1 })).rejects.toMatchObject(unavailable),
      ]);
    } finally {
      backend.server.flags.stall = false;
    }
    expect((await readDocument('stalled/s1')).data).toBeNull();
  });
});

test('on a slow network a listener fails at first and answers later', async () => {
  const limit = AnswerLimit.document;
  AnswerLimit.document = 1_200;
  backend.server.flags.delay = 800;
  await reconnect(Date.now());
  const told: string[] = [];
  const stop = observeDocument(
    'slow/s1',
    () => told.push('answer'),
    ({ code }) => told.push(code),
  );
  await until(() => told.length === 2);
  stop();
  backend.server.flags.delay = 0;
  AnswerLimit.document = limit;
  expect(told).toEqual(['firestore/unavailable', 'answer']);
});

test('after a gap that the phone does not report, the next listener answers soon', async () => {
  expect((await readDocument('gap/g1')).data).toBeNull();
  await backend.restart(() => new Promise((resolve) => setTimeout(resolve, 300)));
  const told: string[] = [];
  const stop = observeDocument(
    'gap/g1',
    () => told.push('answer'),
    ({ code }) => told.push(code),
  );
  await until(() => told.length === 1);
  stop();
  expect(told).toEqual(['answer']);
});

test('a restarted server is found again, by reads and by running listeners', async () => {
  writeElsewhere('restart/r1', 1);
  const answers: QuerySnapshot[] = [];
  const stop = observeQuery(newest('restart', 5), (answer) => answers.push(answer), throwIt);
  await until(() => answers.length === 1);
  await backend.restart(() =>
    expect(readDocument('restart/r1')).rejects.toMatchObject(unavailable),
  );
  writeElsewhere('restart/r2', 2);
  expect((await readDocument('restart/r2')).data).toEqual({ createdAt: at(2) });
  await until(() => answers.length === 2);
  stop();
  expect(answers[1]?.changes.map(({ document }) => document.id)).toEqual(['r2']);
});

test('whoever gave up sending a photo hears when it can go on', async () => {
  const limit = AnswerLimit.upload;
  AnswerLimit.upload = 200;
  backend.server.flags.stall = true;
  let isBack = false;
  const stop = observeInternetReturn(() => (isBack = true));
  await expect(uploadFile('data:image/png,', 'users/u1/i1')).rejects.toMatchObject(unavailable);
  AnswerLimit.upload = limit;
  backend.server.flags.stall = false;
  await until(() => isBack);
  stop();
});

test.each([
  ['a small photo has the time that a weak line needs', 3_000, undefined],
  ['of a large one there is progress, or no line', 300_000, unavailable],
])('%s', async (_, size, failure) => {
  const limit = AnswerLimit.upload;
  AnswerLimit.upload = 200;
  backend.server.flags.stall = true;
  const photo = `data:image/png,${'.'.repeat(size)}`;
  const upload = uploadFile(photo, 'users/u1/i1').catch((error: unknown) => error);
  // A line of 3 kB a second carries other things, too.
  await new Promise((resolve) => setTimeout(resolve, 1_200));
  backend.server.flags.stall = false;
  const answer = await upload;
  AnswerLimit.upload = limit;
  if (failure) expect(answer).toMatchObject(failure);
  else expect(answer).toBeUndefined();
});

test.each([
  ['gone, hear so at once', true, 3],
  ['too weak for another, are sent all the same', false, 1],
])('photos that wait for a line that is %s', async (_, isGone, expected) => {
  const limit = AnswerLimit.upload;
  AnswerLimit.upload = 200;
  const { fetch } = globalThis;
  let isFirst = true;
  const network = jest.spyOn(globalThis, 'fetch').mockImplementation((address, options) => {
    if (options?.method === 'HEAD')
      return isGone ? Promise.reject(new Error()) : fetch(address, options);
    if (!isFirst || options?.method !== 'POST') return fetch(address, options);
    isFirst = false;
    return new Promise(() => {});
  });
  const uploads = ['i1', 'i2', 'i3'].map((id) => uploadFile('data:image/png,', `users/u1/${id}`));
  const answers = await Promise.allSettled(uploads);
  network.mockRestore();
  AnswerLimit.upload = limit;
  expect(answers.filter(({ status }) => status === 'rejected')).toHaveLength(expected);
});

test('a photo that was half sent when the storage was restarted begins anew', async () => {
  const { fetch } = globalThis;
  let isHalfSent = false;
  const network = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const command = new Headers(options?.headers).get('x-goog-upload-command');
    if (command?.startsWith('upload') && !isHalfSent) {
      isHalfSent = true;
      await backend.restart();
    }
    return fetch(address, options);
  });
  await uploadFile(`data:image/png,${'.'.repeat(300_000)}`, 'users/u1/i4');
  network.mockRestore();
  expect(isHalfSent).toBe(true);
});

test('accounts answer with the codes that the app knows', async () => {
  const account = await signUpWithEmail('ana@lumaro.test', 'parola1');
  expect(currentAccount()).toEqual(account);
  await expect(signUpWithEmail('ana@lumaro.test', 'parola1')).rejects.toMatchObject({
    code: 'auth/email-already-in-use',
  });
  await expect(signInWithEmail('ana@lumaro.test', 'parola2')).rejects.toMatchObject({
    code: 'auth/wrong-password',
  });
});

test('what was given up while a new token was on its way is not sent any more', async () => {
  await signInWithEmail('ana@lumaro.test', 'parola1');
  const limits = { ...AnswerLimit };
  Object.assign(AnswerLimit, { document: 200, callable: 200 });
  const anHourLater = Date.now() + 3_600_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(anHourLater);
  const request = jest.spyOn(globalThis, 'fetch');
  backend.server.flags.delay = 400;
  await Promise.all([
    expect(setDocument('late/l1', { weight: 1 })).rejects.toMatchObject(unavailable),
    expect(callFunction('europe-west1', 'note', {})).rejects.toMatchObject(unavailable),
  ]);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  const sent = request.mock.calls.map(([address]) => String(address));
  request.mockRestore();
  clock.mockRestore();
  backend.server.flags.delay = 0;
  Object.assign(AnswerLimit, limits);
  expect(sent.filter((address) => /:commit|\/note/.test(address))).toEqual([]);
});

test('who gets no new token for want of a signal is told that there is no connection', async () => {
  const { currentUser } = getCloud().auth;
  if (!currentUser) throw new Error('Nobody is signed in.');
  const noSignal = new FirebaseError('auth/network-request-failed', '');
  jest.spyOn(currentUser, 'getIdToken').mockRejectedValueOnce(noSignal);
  await expect(setDocument('late/l2', { weight: 1 })).rejects.toMatchObject(unavailable);
});

test('a sign-in that is answered too late signs nobody in', async () => {
  const account = await signInWithEmail('ana@lumaro.test', 'parola1');
  backend.server.services.accounts.create({ email: 'ion@lumaro.test', password: 'parola1' });
  const limit = AnswerLimit.document;
  AnswerLimit.document = 200;
  backend.server.flags.delay = 400;
  await expect(signInWithEmail('ion@lumaro.test', 'parola1')).rejects.toMatchObject(unavailable);
  await expect(sendPasswordReset('ion@lumaro.test')).rejects.toMatchObject(unavailable);
  backend.server.flags.delay = 0;
  AnswerLimit.document = limit;
  await new Promise((resolve) => setTimeout(resolve, 800));
  expect(currentAccount()).toEqual(account);
});
