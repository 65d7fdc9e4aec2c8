import { createHash } from 'node:crypto';
import { signInWithCredential } from '@/platform/cloud/accounts';
import { signInWithFacebook } from '@/platform/socialSignIn';
import { useLocalBackend } from '../support/useLocalBackend';

useLocalBackend();

test('somebody signs in with Facebook', async () => {
  const { credential, firstName } = await signInWithFacebook();
  if (!credential) throw new Error('Facebook gave no token.');
  expect(await signInWithCredential(credential)).toMatchObject({ email: 'ana@lumaro.test' });
  expect(firstName).toBe('Ana');
  // The cloud compares the token's nonce with the hash of the one that comes with it.
  if ('nonce' in credential && credential.nonce) {
    const hash = createHash('sha256').update(credential.nonce).digest('hex');
    expect(JSON.parse(credential.idToken).nonce).toBe(hash);
  }
});
