import { extra } from '../../../tests/support/expoConstants';
import { setConnected } from '../../../tests/support/netInfo';
import { observeInternetReturn } from '../internet';
import { searchCloud } from './search';

jest.mock('./streams');

const MINUTE = 60_000;
const request = jest.spyOn(globalThis, 'fetch');
const onReturn = jest.fn();

beforeAll(() => {
  extra.localBackend = 'http://localhost';
  jest.useFakeTimers();
  observeInternetReturn(onReturn);
});
beforeEach(async () => {
  await jest.advanceTimersByTimeAsync(60 * MINUTE);
  jest.clearAllMocks();
});

/** In a dead spot requests stay without an answer, until they are given up. */
const hang = (_: unknown, { signal }: RequestInit = {}) =>
  new Promise<Response>((_, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('aborted')));
  });

test('the end of a dead spot is told within seconds, once', async () => {
  request.mockImplementation(hang);
  searchCloud();
  searchCloud();
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  expect(request.mock.calls.length).toBeLessThan(100);
  expect(onReturn).not.toHaveBeenCalled();
  request.mockResolvedValue(new Response());
  await jest.advanceTimersByTimeAsync(8_000);
  expect(onReturn).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(onReturn).toHaveBeenCalledTimes(1);
});

test('what fails although the cloud answers is tried more rarely, but every few minutes', async () => {
  request.mockResolvedValue(new Response());
  onReturn.mockImplementation(searchCloud);
  searchCloud();
  await jest.advanceTimersByTimeAsync(3_000);
  expect(onReturn).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(30 * MINUTE);
  expect(onReturn.mock.calls.length).toBeLessThan(12);
  onReturn.mockClear();
  await jest.advanceTimersByTimeAsync(6 * MINUTE);
  expect(onReturn).toHaveBeenCalled();
  onReturn.mockReset();
});

test('nobody is asked while the phone itself knows of no network', async () => {
  setConnected(false);
  searchCloud();
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(request).not.toHaveBeenCalled();
  setConnected(true);
});
