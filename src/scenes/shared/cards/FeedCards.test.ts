import { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { FeedCards } from './FeedCards';

test("names lead to their owners' pages, but not one's own, nor that of a ghost", () => {
  const [ana, ion] = ['ana', 'ion'].map((uuid) => Object.assign(new User(), { uuid }));
  User.currentUser = ana;
  const isDisabled = [ion, ana, undefined].map((user) => {
    const feed = Object.assign(new Feed(), { type: Feed.Type.catch, user });
    return new FeedCards().newCard(feed).user.isNameDisabled;
  });
  expect(isDisabled).toEqual([false, true, true]);
});
