import { emit } from './support/nativeModules';
import { askForPosition, askGoogle, permission, PLACE } from './support/position';
import { settle } from './support/settle';
import { fetchDevicePosition } from '@/platform/devicePosition';
import { operatingSystem } from '@/platform/operatingSystem';

test.each([
  ['who has not allowed it yet is asked', false, 1],
  ['who allows the approximate position is not asked for the exact one', true, 0],
])('%s', async (_, granted, questions) => {
  permission.granted = granted;
  askForPosition.mockClear();
  expect(await fetchDevicePosition({ timeout: 1000 })).toEqual(PLACE);
  expect(askForPosition).toHaveBeenCalledTimes(questions);
});

test("Android finds the position without Google's services, too", async () => {
  permission.granted = true;
  askGoogle.mockRejectedValueOnce(new Error('SERVICE_INVALID'));
  const found = fetchDevicePosition({ timeout: 1000 }).catch(({ code }) => code);
  expect(await found).toEqual(operatingSystem === 'android' ? PLACE : 'UNAVAILABLE');
});

test('a question that went away when the phone was locked counts as answered', async () => {
  permission.granted = false;
  askForPosition.mockReturnValueOnce(new Promise(() => {}));
  const found = fetchDevicePosition({ timeout: 1000 }).catch(({ code }) => code);
  await settle();
  for (const state of ['background', 'active']) emit('appStateDidChange', { app_state: state });
  expect(await found).toBe('UNAUTHORIZED');
}, 5_000);
