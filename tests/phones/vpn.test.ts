import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { loadSampleWorld } from '../support/sampleWorld';
import { useLocalBackend } from '../support/useLocalBackend';
import { NETWORK } from './support/device';
import { viewWith } from './support/screen';
import { until } from './support/settle';
import { startSignedIn } from './support/startSignedIn';

useLocalBackend({ backend: lumaroBackend }, loadSampleWorld);

test('behind a VPN the app starts, though Android sees no Internet there', async () => {
  Object.assign(NETWORK, { type: 'vpn', isInternetReachable: false });
  await startSignedIn();
  await until(() => viewWith('text', 'Nu ai conexiune la internet') === undefined);
});
