import type * as Accounts from '@/platform/cloud/accounts';
import { signUpWithEmail } from '@/platform/cloud/accounts';
import { useLocalBackend } from '../support/useLocalBackend';

const backend = useLocalBackend();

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
