import { setConnected } from '../../tests/support/netInfo';
import { askCloud } from './cloud/askCloud';
import { observeInternet } from './internet';

jest.mock('./cloud/askCloud', () => ({ askCloud: jest.fn() }));
const cloud = jest.mocked(askCloud);

test('a phone that sees no Internet hears when the cloud answers again, and of no doubt', async () => {
  jest.useFakeTimers();
  const reports: boolean[] = [];
  const stop = observeInternet((isOnline) => reports.push(isOnline));
  cloud.mockResolvedValueOnce(null).mockResolvedValue(50);
  setConnected(true, false);
  await jest.advanceTimersByTimeAsync(0);
  expect(reports).toEqual([true, false]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reports).toEqual([true, false, true]);
  // The next network: the phone doesn't know yet, then sees nothing again.
  setConnected(true, null);
  setConnected(true, false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reports).toEqual([true, false, true, true]);
  expect(cloud).toHaveBeenCalledTimes(3);
  stop();
});
