import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { Configuration } from '@/core/Configuration';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { signInWithEmail } from '@/platform/cloud/accounts';
import { LOCAL_VALUES } from '../../scripts/build/web';
import { buildValues } from '../../tools/expo/buildValues';
import { extra } from '../support/expoConstants';
import { loadSampleWorld } from '../support/sampleWorld';
import { useLocalBackend } from '../support/useLocalBackend';
import { crashes } from './support/device';
import { run, viewWith } from './support/screen';
import { until } from './support/settle';

useLocalBackend({ backend: lumaroBackend }, loadSampleWorld);

test('who is signed in starts with the feed', async () => {
  extra.values = buildValues(LOCAL_VALUES);
  await Configuration.instance.loadValues();
  const device = new UserDefaultsManager();
  await device.saveOnboardingCompletion(true);
  await device.saveOnboardingPermissionsCompletion(true);
  await signInWithEmail('ana@lumaro.test', 'parola1');
  jest.requireActual('../../index');
  run('main');
  await until(() => viewWith('text', 'Utilizatorii cei mai activi') !== undefined);
  expect(crashes).toEqual([]);
}, 60_000);
