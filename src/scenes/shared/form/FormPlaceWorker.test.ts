import { OperationError } from '@/core/OperationError';
import { FishingWater } from '@/data/models/FishingWater';
import { Location } from '@/data/models/Location';
import { FishingWaterTask } from '@/data/services/fishingWaters/FishingWaterTask';
import { FormPlaceWorker } from './FormPlaceWorker';

const geometry = { type: 'Point', coordinates: [26, 44] };
const geoJSON = JSON.stringify({ type: 'Feature', geometry });
const pond = Object.assign(new FishingWater(), { uuid: 'pond', geoJSON });

test('a water that cannot be read just now is not taken for none', async () => {
  const { prototype } = FishingWaterTask;
  jest.spyOn(prototype, 'fetchClosestFishingWater').mockResolvedValue(pond);
  const read = jest.spyOn(prototype, 'fetchFishingWater');
  const find = () => new FormPlaceWorker().fetchFishingWaterAt(new Location(44, 26));

  read.mockRejectedValue(OperationError.noDataAvailable);
  await expect(find()).rejects.toBe(OperationError.noDataAvailable);
  read.mockRejectedValue(OperationError.objectNotFound);
  await expect(find()).resolves.toBeUndefined();
});
