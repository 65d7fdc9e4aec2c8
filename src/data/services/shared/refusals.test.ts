import { CrashManager } from '@/core/CrashManager';
import { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { lumaroBackend } from '../../../../local-backend/lumaroBackend';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { AuthenticationTask } from '../authentication/AuthenticationTask';
import { UserTask } from '../users/UserTask';

useLocalBackend({ backend: lumaroBackend });

test('a refusal is reported, but not that of what is still open after the logout', async () => {
  const report = jest.spyOn(CrashManager.prototype, 'logError').mockImplementation();
  const accounts = new AuthenticationTask(TaskEnvironment.production);
  const user = await accounts.register({ email: 'ana@example.ro', password: 'crapul' });
  const userId = user.uuid ?? '';

  /** Answers when the backend refuses to tell whom somebody has blocked. */
  const refusal = (id: string) =>
    new Promise<void>((end) => {
      new UserTask(TaskEnvironment.production).observeBlockedUsersUpdates(id, {
        success: () => {},
        failure: (error) => error === OperationError.disabledUser && end(),
      });
    });
  await refusal('somebody-else');
  expect(report).toHaveBeenCalledTimes(1);

  const ownRefusal = refusal(userId);
  await accounts.logout();
  await ownRefusal;
  expect(report).toHaveBeenCalledTimes(1);
});
