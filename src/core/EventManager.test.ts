import { EventManager } from './EventManager';

const [missed, heard, late] = [{ entityId: 'missed' }, { entityId: 'heard' }, { entityId: 'late' }];

test('two screens observe one event, and one of them leaves', () => {
  const events = new EventManager();
  const [first, second] = [jest.fn(), jest.fn()];
  events.sendClickShareEvent(missed);
  const stopFirst = events.observeClickShareEvent(first);
  const stopSecond = events.observeClickShareEvent(second);
  stopSecond();
  events.sendClickShareEvent(heard);
  expect(first.mock.calls).toEqual([[heard]]);
  expect(second).not.toHaveBeenCalled();
  stopFirst();
  events.sendClickShareEvent(late);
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
