import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { loadSampleWorld } from '../support/sampleWorld';
import { useLocalBackend } from '../support/useLocalBackend';
import { NETWORK } from './support/device';
import { run, viewWith } from './support/screen';
import { until } from './support/settle';
import { signIn } from './support/signIn';

useLocalBackend({ backend: lumaroBackend }, loadSampleWorld);

test('behind a VPN the app starts, though Android sees no Internet there', async () => {
  Object.assign(NETWORK, { type: 'vpn', isInternetReachable: false });
  await signIn();
  const device = new UserDefaultsManager();
  await device.saveOnboardingCompletion(true);
  await device.saveOnboardingPermissionsCompletion(true);
  jest.requireActual('../../index');
  run('main');
  await until(() => viewWith('text', 'Utilizatorii cei mai activi') !== undefined);
  await until(() => viewWith('text', 'Nu ai conexiune la internet') === undefined);
});
