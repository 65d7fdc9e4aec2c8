import { Configuration } from '@/core/Configuration';
import { SessionManager } from '@/core/managers/SessionManager';
import { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { UserTask } from '@/data/services/users/UserTask';
import { currentAccount } from '@/platform/cloud/accounts';
import { signInWithGoogle } from '@/platform/socialSignIn';
import type { SocialProof } from '@/platform/socialSignIn.types';
import { lumaroBackend } from '../../../../local-backend/lumaroBackend';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { AuthenticationWorker } from '../AuthenticationScene/AuthenticationWorker';
import { LoginWorker } from '../LoginScene/LoginWorker';
import { RegisterWorker } from '../RegisterScene/RegisterWorker';

jest.mock('@/platform/socialSignIn', () => ({ signInWithGoogle: jest.fn() }));

useLocalBackend({ backend: lumaroBackend });

beforeAll(() => {
  TaskConfigurator.instance.environment = TaskEnvironment.production;
  Configuration.instance.firebaseFunctionsRegion = 'europe-west1';
});

const names = { firstName: 'Ana', lastName: 'Pop', username: 'ana' };
const secret = { password: 'crapul', confirmPassword: 'crapul' };
const ana = { email: 'ana@example.ro', ...names, ...secret };

test('who gives up a registration and logs in instead stays signed in', async () => {
  const { uuid } = await new RegisterWorker().registerUser(ana);
  await SessionManager.instance.endedElsewhere();
  const givenUp = new RegisterWorker().registerUser(ana);
  const user = new LoginWorker().loginUser(ana.email, ana.password);
  await expect(givenUp).rejects.toBe(OperationError.authEmailAlreadyInUse);
  await expect(user).resolves.toMatchObject({ uuid });
  expect(currentAccount()?.uid).toBe(uuid);
});

test('who never heard of the user they have made goes on with it on a new page, until they have used it', async () => {
  const maria = { ...ana, email: 'maria@example.ro' };
  const userTask = TaskConfigurator.instance.userTask();
  const createUser = userTask.createUser.bind(userTask);
  jest.spyOn(UserTask.prototype, 'createUser').mockImplementationOnce(async (account) => {
    await createUser(account);
    throw OperationError.noInternetConnection;
  });
  const register = (details = maria) => new RegisterWorker().registerUser(details);
  await expect(register()).rejects.toBe(OperationError.noInternetConnection);
  const { uuid = '' } = await register({ ...maria, username: 'maria' });
  expect(currentAccount()?.uid).toBe(uuid);
  await expect(userTask.fetchUser(uuid)).resolves.toMatchObject({ username: 'maria' });
  const stranger = register({ ...maria, password: 'știuca' });
  await expect(stranger).rejects.toBe(OperationError.authEmailAlreadyInUse);
  await SessionManager.instance.endedElsewhere();
  await expect(register()).rejects.toBe(OperationError.authEmailAlreadyInUse);
});

test('a social sign-in that hangs is overtaken by a login, and not by a failed one', async () => {
  const dialogs: ((proof: SocialProof) => void)[] = [];
  jest.mocked(signInWithGoogle).mockImplementation(() => new Promise((end) => dialogs.push(end)));
  const proof = (sub: string): SocialProof => {
    const idToken = JSON.stringify({ sub });
    const unknown = { email: null, firstName: null, lastName: null };
    return { credential: { provider: 'google', idToken }, ...unknown };
  };

  const overtaken = new AuthenticationWorker().connectWith('google');
  const login = new LoginWorker().loginUser(ana.email, ana.password);
  dialogs[0]?.(proof('maria'));
  await expect(overtaken).rejects.toBe(OperationError.authUserCancelled);
  expect(currentAccount()?.uid).toBe((await login).uuid);

  const maria = new AuthenticationWorker().connectWith('google');
  const refused = new LoginWorker().loginUser(ana.email, 'știuca');
  dialogs[1]?.(proof('maria'));
  await expect(refused).rejects.toBe(OperationError.authWrongPassword);
  const { uuid } = await maria;
  expect(currentAccount()?.uid).toBe(uuid);
});
