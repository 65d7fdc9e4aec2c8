import { ApplicationModels } from '@/core/start/ApplicationModels';
import { ApplicationWorker } from '@/core/start/ApplicationWorker';
import { hasConnection } from '@/platform/cloud/connection';
import { operatingSystem } from '@/platform/operatingSystem';
import { NETWORK } from './support/device';
import { emit } from './support/nativeModules';
import { settle } from './support/settle';

test('a satellite, for which Android has no name, is a network', async () => {
  Object.assign(NETWORK, { type: 'unknown', isConnected: false });
  const connection = await new ApplicationWorker().fetchInternetConnectionState(false);
  expect(connection).toBe(ApplicationModels.Connection.online);
  hasConnection();
  await settle();
  expect(hasConnection()).toBe(true);
});

test('without a network an iPhone sends something, as a VPN may wait for that', async () => {
  hasConnection();
  await settle();
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Offline'));
  emit('netInfo.networkStatusDidChange', { type: 'none', isConnected: false });
  await settle();
  expect(fetch).toHaveBeenCalledTimes(operatingSystem === 'ios' ? 1 : 0);
});
