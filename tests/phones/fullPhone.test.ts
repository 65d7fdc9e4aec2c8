import { requireNativeModule } from 'expo';
import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { CountyTask } from '@/data/services/counties/CountyTask';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { loadSampleWorld } from '../support/sampleWorld';
import { useLocalBackend } from '../support/useLocalBackend';
import { startSignedIn } from './support/startSignedIn';

interface Assets {
  downloadAsync(): Promise<string>;
}

useLocalBackend({ backend: lumaroBackend }, loadSampleWorld);

test('a phone without room for the map data starts, and has it once there is room', async () => {
  const copying = jest.spyOn(requireNativeModule<Assets>('ExpoAsset'), 'downloadAsync');
  copying.mockRejectedValue(new Error('No space left on device'));
  await startSignedIn();
  copying.mockRestore();
  const counties = new CountyTask(TaskEnvironment.production);
  expect(await counties.fetchCountiesGeometries()).toHaveLength(42);
});
