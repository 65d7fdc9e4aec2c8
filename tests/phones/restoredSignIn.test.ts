import type * as Accounts from '@/platform/cloud/accounts';
import { signUpWithEmail } from '@/platform/cloud/accounts';
import { useLocalBackend } from '../support/useLocalBackend';

const backend = useLocalBackend();

// Without an answer, the SDK goes on by itself after a minute.
jest.setTimeout(30_000);

test('a phone knows who is signed in before the cloud has answered', async () => {
  const account = await signUpWithEmail('ana@lumaro.test', 'parola1');
  backend.server.flags.stall = true;
  // As after a start: nothing is left but what the phone has stored.
  await jest.isolateModulesAsync(async () => {
    const { observeAccount } = jest.requireActual<typeof Accounts>('@/platform/cloud/accounts');
    expect(await new Promise(observeAccount)).toEqual(account);
  });
  backend.server.flags.stall = false;
});
