import { askForPosition, permission, PLACE } from './support/position';
import { fetchDevicePosition } from '@/platform/devicePosition';

test.each([
  ['who has not allowed it yet is asked', false, 1],
  ['who allows the approximate position is not asked for the exact one', true, 0],
])('%s', async (_, granted, questions) => {
  permission.granted = granted;
  askForPosition.mockClear();
  expect(await fetchDevicePosition({ timeout: 1000 })).toEqual(PLACE);
  expect(askForPosition).toHaveBeenCalledTimes(questions);
});
