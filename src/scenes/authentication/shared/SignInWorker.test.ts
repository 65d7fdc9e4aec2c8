import { Configuration } from '@/core/Configuration';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { currentAccount } from '@/platform/cloud/accounts';
import { lumaroBackend } from '../../../../local-backend/lumaroBackend';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { LoginWorker } from '../LoginScene/LoginWorker';
import { RegisterWorker } from '../RegisterScene/RegisterWorker';

useLocalBackend({ backend: lumaroBackend });

const names = { firstName: 'Ana', lastName: 'Pop', username: 'ana' };
const secret = { password: 'crapul', confirmPassword: 'crapul' };
const ana = { email: 'ana@example.ro', ...names, ...secret };

test('who gives up a registration and logs in instead stays signed in', async () => {
  TaskConfigurator.instance.environment = TaskEnvironment.production;
  Configuration.instance.firebaseFunctionsRegion = 'europe-west1';
  const { uuid } = await new RegisterWorker().registerUser(ana);
  const givenUp = new RegisterWorker().registerUser(ana);
  const user = new LoginWorker().loginUser(ana.email, ana.password);
  await expect(givenUp).rejects.toBe(OperationError.authEmailAlreadyInUse);
  await expect(user).resolves.toMatchObject({ uuid });
  expect(currentAccount()?.uid).toBe(uuid);
});
