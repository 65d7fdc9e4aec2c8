/*
 * Runs the real Firebase SDK against a started server to check sign-up, sign-in, social accounts,
 * callers, token signatures and password mails. The tests share one server and one client and
 * build on each other: the account made in the first test is the one that later tests sign in to,
 * so they need their order and can't run alone.
 */
import { deleteApp } from 'firebase/app';
import {
  createUserWithEmailAndPassword,
  getAdditionalUserInfo,
  GoogleAuthProvider,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
} from 'firebase/auth';
import { doc, getDoc, setDoc } from 'firebase/firestore';
import { httpsCallable } from 'firebase/functions';
import { type Client, connectClient } from '../../../tests/support/connectClient';
import { freeBackend } from '../../../tests/support/freeBackend';
import { RequestError } from '../../RequestError';
import { type Server, startServer } from '../../server';

/**
 * Set once before the tests; accounts and the SDK's signed-in user carry over from one test to the
 * next.
 */
let server: Server;
let client: Client;

beforeAll(async () => {
  server = await startServer({
    backend: {
      ...freeBackend,
      access: {
        ...freeBackend.access,
        // Each user has one document, and a blocked one none.
        mayRead: ({ uid, isDisabled }, path) => path === `users/${uid}` && !isDisabled,
      },
      callables: {
        // Gives back what the route passed in, so that the test can compare the caller and the
        // payload.
        whoAmI: async (payload, { uid }) => ({ uid, payload }),
        refuse: async () => {
          throw new RequestError('ALREADY_EXISTS', 'like exists');
        },
      },
    },
  });
  client = connectClient(server);
});

afterAll(async () => {
  // The client goes first, so that it doesn't lose its server while it is still in use.
  await deleteApp(client.app);
  await server.stop();
});

/**
 * This address has a password from the first test on, which the social sign-in and the password
 * mail rely on.
 */
const email = 'ana@pop.ro';

test('sign-up and sign-in refuse with the codes that the app knows', async () => {
  const { auth } = client;
  await createUserWithEmailAndPassword(auth, email, 'parola1');
  // Functions rather than promises, so that each attempt starts only when the loop reaches it and
  // no rejection waits without a handler. The first one differs from the existing address only in
  // its capitals, which shows that case is ignored.
  const attempts: [() => Promise<unknown>, string][] = [
    [() => createUserWithEmailAndPassword(auth, 'Ana@Pop.ro', 'parola1'), 'email-already-in-use'],
    [() => createUserWithEmailAndPassword(auth, 'ion', 'parola1'), 'invalid-email'],
    [() => createUserWithEmailAndPassword(auth, 'ion@pop.ro', '123'), 'weak-password'],
    [() => signInWithEmailAndPassword(auth, email, 'parola2'), 'wrong-password'],
    [() => signInWithEmailAndPassword(auth, 'ion@pop.ro', 'parola1'), 'user-not-found'],
  ];
  for (const [attempt, code] of attempts) {
    await expect(attempt()).rejects.toMatchObject({ code: `auth/${code}` });
  }
});

test('a made-up social account is new once, and opens no account that has a password', async () => {
  const signIn = async (claims: object) => {
    const credential = GoogleAuthProvider.credential(JSON.stringify(claims));
    const result = await signInWithCredential(client.auth, credential);
    return { uid: result.user.uid, isNew: getAdditionalUserInfo(result)?.isNewUser };
  };
  // No account has this address yet: the refused sign-up with the short password above stored
  // nothing.
  const first = await signIn({ sub: '1', email: 'ion@pop.ro', name: 'Ion Pop' });
  expect(first.isNew).toBe(true);
  // Without an address, the account can only be found by its provider and "sub".
  expect(await signIn({ sub: '1' })).toEqual({ uid: first.uid, isNew: false });
  // A new "sub" with a known address joins the account, because that account has no password.
  expect(await signIn({ sub: '2', email: 'ion@pop.ro' })).toEqual({ uid: first.uid, isNew: false });
  // Here the address belongs to the account with a password, so the server answers
  // needConfirmation, which the SDK turns into this error.
  await expect(signIn({ sub: '3', email })).rejects.toMatchObject({
    code: 'auth/account-exists-with-different-credential',
  });
});

test('the caller is known in documents and callables, and blocked when told so', async () => {
  const { auth, firestore, functions } = client;
  const { uid } = (await signInWithEmailAndPassword(auth, email, 'parola1')).user;
  const own = doc(firestore, `users/${uid}`);
  await setDoc(own, { name: 'Ana' });
  expect((await getDoc(own)).get('name')).toBe('Ana');
  const { data } = await httpsCallable(functions, 'whoAmI')({ some: 'value' });
  expect(data).toEqual({ uid, payload: { some: 'value' } });
  // The pattern only fixes the start of the message, which leaves room for anything after it.
  await expect(httpsCallable(functions, 'refuse')()).rejects.toMatchObject({
    code: 'functions/already-exists',
    message: expect.stringMatching(/^like exists/),
  });

  // Blocks the account on the server while the client stays signed in, so the refusal has to come
  // from the account's state and not from a missing token.
  server.services.accounts.setDisabled(uid, true);
  await expect(getDoc(own)).rejects.toMatchObject({ code: 'permission-denied' });
  await signOut(auth);
  const back = signInWithEmailAndPassword(auth, email, 'parola1');
  await expect(back).rejects.toMatchObject({ code: 'auth/user-disabled' });
  // The next tests sign in to this account again, so the block must be lifted.
  server.services.accounts.setDisabled(uid, false);
});

test('a token that somebody else signed counts for nothing', async () => {
  const { user } = await signInWithEmailAndPassword(client.auth, email, 'parola1');
  const [header, claims] = (await user.getIdToken()).split('.');
  // Decoded, these are 0 and 3 bytes long, while an HMAC with SHA-256 has 32. They are refused by
  // their length, before the bytes are compared.
  for (const signature of ['', 'AAAA']) {
    const answer = await fetch(`${server.url}/lumaro-local/europe-west1/whoAmI`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${header}.${claims}.${signature}` },
      body: '{"data":null}',
    });
    expect(answer.status).toBe(401);
  }
});

test('the link of a password mail sets a new password, once, and ends what the old one opened', async () => {
  const { user } = await signInWithEmailAndPassword(client.auth, email, 'parola1');
  await sendPasswordResetEmail(client.auth, email);
  const mails = await (await fetch(`${server.url}/mails`)).text();
  // The first link on the page is the newest mail, since the list is shown in reverse.
  const link = server.url + /href="(\/mails\/\w+)"/.exec(mails)?.[1];
  expect(await (await fetch(link)).text()).toContain(email);
  const choose = (password: string) =>
    fetch(link, { method: 'POST', body: new URLSearchParams({ password }) });
  // "short" has 5 characters, one too few. The refusal leaves the mail in place, so the same link
  // still works on the next line.
  expect((await choose('short')).status).toBe(400);
  expect((await choose('parola nouă')).status).toBe(200);
  // The successful change removed the mail, so its code isn't found any more.
  expect((await choose('parola alta')).status).toBe(404);
  // True forces a refresh. The refresh token was signed before the password changed, so the server
  // refuses it although the id token hasn't run out.
  await expect(user.getIdToken(true)).rejects.toMatchObject({ code: 'auth/user-token-expired' });
  await signInWithEmailAndPassword(client.auth, email, 'parola nouă');
});
