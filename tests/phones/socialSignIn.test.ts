import { createHash } from 'node:crypto';
import { signInWithCredential } from '@/platform/cloud/accounts';
import { signInWithFacebook, signInWithGoogle } from '@/platform/socialSignIn';
import { useLocalBackend } from '../support/useLocalBackend';
import { crashes } from './support/device';
import { chooseFacebookAccount } from './support/facebook';

useLocalBackend();

test.each(['ana', 'radu'])('%s signs in with Facebook, on the same phone', async (name) => {
  chooseFacebookAccount(name);
  const { credential, firstName } = await signInWithFacebook();
  if (!credential) throw new Error('Facebook gave no token.');
  const { email } = await signInWithCredential(credential);
  expect(email).toBe(`${name}@lumaro.test`);
  // The cloud compares the token's nonce with the hash of the one that comes with it.
  if ('nonce' in credential && credential.nonce) {
    const hash = createHash('sha256').update(credential.nonce).digest('hex');
    expect(JSON.parse(credential.idToken).nonce).toBe(hash);
    expect(firstName).toBe(name);
  }
});

test("Google's sign-in fails without Google's files, and the app goes on", async () => {
  await expect(signInWithGoogle()).rejects.toThrow();
  expect(crashes).toEqual([]);
});
