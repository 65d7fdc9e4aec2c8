import { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { CloudError } from '@/platform/cloud/CloudError';
import { signInWithApple, signInWithFacebook } from '@/platform/socialSignIn';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { AuthenticationTask } from './AuthenticationTask';

jest.mock('@/platform/socialSignIn', () => ({
  signInWithApple: jest.fn(),
  signInWithFacebook: jest.fn(),
}));

useLocalBackend();

const accounts = new AuthenticationTask(TaskEnvironment.production);
const names = { firstName: 'Ana', lastName: null };

test('the first sign-in with a provider makes the account, the next finds it', async () => {
  const accessToken = JSON.stringify({ sub: 'f1' });
  jest.mocked(signInWithFacebook).mockResolvedValue({
    credential: { provider: 'facebook', accessToken },
    email: 'ana@example.ro',
    ...names,
  });
  const first = await accounts.connectWithFacebook();
  expect(first.user).toMatchObject({ firstName: 'Ana', email: 'ana@example.ro' });
  expect(first.user.lastName).toBeUndefined();
  const second = await accounts.connectWithFacebook();
  expect([first.isNew, second.isNew]).toEqual([true, false]);
  expect(second.user.uuid).toBe(first.user.uuid);
});

test('who turns back is told apart from a failure, and leaves no report', async () => {
  const logError = jest.spyOn(accounts, 'logError').mockImplementation();
  jest.mocked(signInWithApple).mockRejectedValueOnce(new CloudError('-5', 'cancelled'));
  await expect(accounts.connectWithApple()).rejects.toBe(OperationError.authUserCancelled);
  expect(logError).not.toHaveBeenCalled();

  const proof = { credential: null, email: null, ...names };
  jest.mocked(signInWithApple).mockResolvedValueOnce(proof);
  await expect(accounts.connectWithApple()).rejects.toBe(OperationError.authAppleNoIdentityToken);
  expect(logError).toHaveBeenCalledTimes(1);
});

test('tells who is signed in, now and later', async () => {
  const told: (string | undefined)[] = [];
  await new Promise<void>((firstAnswer) => {
    accounts.observeCurrentUser({
      success({ uuid }) {
        told.push(uuid);
        firstAnswer();
      },
      failure: ({ message }) => told.push(message),
    });
  });
  await accounts.logout();
  const user = await accounts.register({ email: 'ion@example.ro', password: 'secret1' });
  expect(told).toEqual([expect.any(String), 'authNoCurrentUser', user.uuid]);
  accounts.removeObserveCurrentUser();
  await accounts.logout();
  expect(told).toHaveLength(3);
});
