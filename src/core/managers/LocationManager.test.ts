import { Location } from '@/data/models/Location';
import { fetchDevicePosition } from '@/platform/devicePosition';
import { PositionError, type PositionErrorCode } from '@/platform/PositionError';
import { LocationManager } from './LocationManager';

jest.mock('@/platform/devicePosition', () => ({ fetchDevicePosition: jest.fn() }));

const position = jest.mocked(fetchDevicePosition);
const manager = new LocationManager();

test('the position of the device', async () => {
  position.mockResolvedValue({ latitude: 44.7, longitude: 26.1 });
  expect(await manager.fetchUserLocation()).toEqual(new Location(44.7, 26.1));
});

const failed = (code: PositionErrorCode) => new PositionError(code);

test.each([
  [failed('CANCELLED'), 'CANCELLED'],
  [failed('TIMEOUT'), 'TIMEOUT'],
  [failed('UNAUTHORIZED'), 'UNAUTHORIZED'],
  [failed('UNAVAILABLE'), 'UNAVAILABLE'],
  [new Error('Nobody knows why'), 'UNAVAILABLE'],
])('%s is told as %s', async (error, code) => {
  position.mockRejectedValue(error);
  await expect(manager.fetchUserLocation()).rejects.toMatchObject({ code });
});
