import { Feed } from '@/data/models/Feed';
import { EventManager } from './EventManager';

const { Event, Model } = EventManager;

test('two screens observe one event, and one of them leaves', () => {
  const events = new EventManager();
  const [feed, catches] = [jest.fn(), jest.fn()];
  events.sendEvent(Event.addCatchLike, new Model('too early', new Feed()));
  events.observeEvent(Event.addCatchLike, feed);
  events.observeEvent(Event.addCatchLike, catches);
  events.removeEventListener(Event.addCatchLike, catches);
  const model = new Model('c1', new Feed());
  events.sendEvent(Event.addCatchLike, model);
  events.sendEvent(Event.deleteCatchLike, model);
  expect(feed.mock.calls).toEqual([[model]]);
  expect(catches).not.toHaveBeenCalled();
});
