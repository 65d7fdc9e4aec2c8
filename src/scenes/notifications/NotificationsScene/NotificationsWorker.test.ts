import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { lumaroBackend } from '../../../../local-backend/lumaroBackend';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { NotificationsWorker } from './NotificationsWorker';

const backend = useLocalBackend({ backend: lumaroBackend });

const HOUR = 3_600_000;

test('what comes is news, also on a phone whose clock is an hour ahead of the backend', async () => {
  TaskConfigurator.instance.environment = TaskEnvironment.production;
  const account = { email: 'ana@example.ro', password: 'crapul' };
  User.currentUser = await TaskConfigurator.instance.authenticationTask().register(account);
  const list = `users/${User.currentUser.uuid}/notifications`;
  const start = Date.now() - HOUR;

  const worker = new NotificationsWorker();
  const onNews = jest.fn();
  const stop = worker.observeNews(onNews);
  // The first of them may be there before the listener is.
  for (let number = 0; number < 60 && onNews.mock.calls.length === 0; number++) {
    const fields = { uuid: `n${number}`, createdAt: new Date(start + number) };
    backend.server.services.records.commit([{ set: `${list}/n${number}`, fields }]);
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
  expect(onNews).toHaveBeenCalled();
  stop();
});
