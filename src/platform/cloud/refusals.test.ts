import type { Backend } from '../../../local-backend/backend';
import { RequestError } from '../../../local-backend/RequestError';
import { useLocalBackend } from '../../../tests/support/useLocalBackend';
import { signUpWithEmail } from './accounts';
import { callFunction } from './callables';
import { observeDocument, readDocument, setDocument } from './documents';
import { uploadFile } from './files';

const done = async () => {};

const strict: Backend = {
  access: {
    mayRead: (caller) => caller.uid !== null,
    mayQuery: (caller) => caller.uid !== null,
    mayWrite: () => false,
    mayUpload: (_caller, _path, contentType) => contentType === 'image/png',
  },
  callables: {
    whoAmI: async (_payload, caller) => caller.uid,
    refuse: async () => {
      throw new RequestError('ALREADY_EXISTS', 'likeAlreadyExists');
    },
  },
  onChange: done,
  onUpload: done,
};

const backend = useLocalBackend({ backend: strict });

const refused = { code: 'firestore/permission-denied' };

test('refused reads, writes and listeners say so in the form that the app knows', async () => {
  await expect(readDocument('users/u1')).rejects.toMatchObject(refused);
  const error = await new Promise((resolve) => observeDocument('users/u1', resolve, resolve));
  expect(error).toMatchObject(refused);
  const account = await signUpWithEmail('ana@lumaro.test', 'parola1');
  expect((await readDocument('users/u1')).data).toBeNull();
  await expect(setDocument('users/u1', {})).rejects.toMatchObject(refused);
  expect(await callFunction('europe-west1', 'whoAmI', {})).toBe(account.uid);
});

test('who was blocked since the last hour is refused, not told that there is no connection', async () => {
  const { uid } = await signUpWithEmail('ion@lumaro.test', 'parola1');
  backend.server.services.accounts.setDisabled(uid, true);
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 2 * 60 * 60 * 1000);
  await expect(readDocument('users/u1')).rejects.toMatchObject(refused);
  clock.mockRestore();
});

test("a callable's refusal keeps the backend's own code and message", async () => {
  await expect(callFunction('europe-west1', 'refuse', {})).rejects.toMatchObject({
    code: 'already-exists',
    message: 'likeAlreadyExists',
  });
});

test('a picture is stored under its path, a refused type is told apart', async () => {
  const path = 'catches/c1/images/i1/i1';
  await uploadFile('data:image/png;base64,AAEC', path);
  const shown = await fetch(`${backend.server.url}/files/lumaro-local.appspot.com/${path}`);
  expect(Buffer.from(await shown.arrayBuffer())).toEqual(Buffer.from([0, 1, 2]));
  expect(shown.headers.get('cache-control')).toContain('immutable');
  await expect(uploadFile('data:image/gif;base64,AAEC', path)).rejects.toMatchObject({
    code: 'storage/unauthorized',
  });
});
