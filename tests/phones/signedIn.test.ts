import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { loadSampleWorld } from '../support/sampleWorld';
import { useLocalBackend } from '../support/useLocalBackend';
import { crashes } from './support/device';
import { run, viewWith } from './support/screen';
import { until } from './support/settle';
import { signIn } from './support/signIn';

useLocalBackend({ backend: lumaroBackend }, loadSampleWorld);

test('who is signed in starts with the feed', async () => {
  await signIn();
  const device = new UserDefaultsManager();
  await device.saveOnboardingCompletion(true);
  await device.saveOnboardingPermissionsCompletion(true);
  jest.requireActual('../../index');
  run('main');
  await until(() => viewWith('text', 'Utilizatorii cei mai activi') !== undefined);
  expect(crashes).toEqual([]);
});
