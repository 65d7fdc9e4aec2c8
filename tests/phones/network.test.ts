import { ApplicationModels } from '@/core/start/ApplicationModels';
import { ApplicationWorker } from '@/core/start/ApplicationWorker';
import { hasConnection } from '@/platform/cloud/connection';
import { NETWORK } from './support/device';
import { settle } from './support/settle';

test('a satellite, for which Android has no name, is a network', async () => {
  Object.assign(NETWORK, { type: 'unknown', isConnected: false });
  const connection = await new ApplicationWorker().fetchInternetConnectionState(false);
  expect(connection).toBe(ApplicationModels.Connection.online);
  hasConnection();
  await settle();
  expect(hasConnection()).toBe(true);
});
