import { EventManager } from './EventManager';
import { FishingWatersSort } from './FishingWatersSort';

const { rating, closest } = FishingWatersSort;

test('two screens observe one event, and one of them leaves', () => {
  const events = new EventManager();
  const [first, second] = [jest.fn(), jest.fn()];
  events.sendSortFishingWatersEvent(closest);
  const stopFirst = events.observeSortFishingWatersEvent(first);
  const stopSecond = events.observeSortFishingWatersEvent(second);
  stopSecond();
  events.sendSortFishingWatersEvent(rating);
  expect(first.mock.calls).toEqual([[rating]]);
  expect(second).not.toHaveBeenCalled();
  stopFirst();
  events.sendSortFishingWatersEvent(closest);
  expect(first).toHaveBeenCalledTimes(1);
});

test('a listener that fails is reported, and the others hear the event', () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const events = new EventManager();
  const failure = new Error('torn net');
  const listener = jest.fn();
  events.observeLoginEvent(() => {
    throw failure;
  });
  events.observeLoginEvent(listener);
  events.sendLoginEvent();
  expect(listener).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledWith(failure);
});
