import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { loadSampleWorld } from '../support/sampleWorld';
import { useLocalBackend } from '../support/useLocalBackend';
import { crashes } from './support/device';
import { startSignedIn } from './support/startSignedIn';

useLocalBackend({ backend: lumaroBackend }, loadSampleWorld);

test('who is signed in starts with the feed', async () => {
  await startSignedIn();
  expect(crashes).toEqual([]);
});
