import { Location } from '@/data/models/Location';
import { fetchDevicePosition } from '@/platform/devicePosition';
import { PositionError, type PositionErrorCode } from '@/platform/PositionError';
import { LocationManager } from './LocationManager';

jest.mock('@/platform/devicePosition', () => ({ fetchDevicePosition: jest.fn() }));
const position = jest.mocked(fetchDevicePosition);

const answer = jest.fn();
const manager = new LocationManager({
  locationManagerLogicSuccessDidFetchUserLocation: answer,
  locationManagerLogicFailureDidFetchUserLocationCancelled: () => answer('cancelled'),
  locationManagerLogicFailureDidFetchUserLocationUnavailable: () => answer('unavailable'),
  locationManagerLogicFailureDidFetchUserLocationTimeout: () => answer('timeout'),
  locationManagerLogicFailureDidFetchUserLocationUnauthorized: () => answer('unauthorized'),
});

beforeEach(() => answer.mockReset());

test('the position of the device', async () => {
  position.mockResolvedValue({ latitude: 44.7, longitude: 26.1 });
  await manager.fetchUserLocation();
  expect(answer.mock.calls).toEqual([[new Location(44.7, 26.1)]]);
});

const failed = (code: PositionErrorCode) => new PositionError(code);

test.each([
  [failed('CANCELLED'), 'cancelled'],
  [failed('TIMEOUT'), 'timeout'],
  [failed('UNAUTHORIZED'), 'unauthorized'],
  [failed('UNAVAILABLE'), 'unavailable'],
  [new Error('Nobody knows why'), 'unavailable'],
])('%s is told as %s', async (error, told) => {
  position.mockRejectedValue(error);
  await manager.fetchUserLocation();
  expect(answer.mock.calls).toEqual([[told]]);
});

test('who fails with the position is not told that there is none', async () => {
  position.mockResolvedValue({ latitude: 44.7, longitude: 26.1 });
  answer.mockImplementationOnce(() => {
    throw new Error('no map');
  });
  await expect(manager.fetchUserLocation()).rejects.toThrow('no map');
  expect(answer).toHaveBeenCalledTimes(1);
});
