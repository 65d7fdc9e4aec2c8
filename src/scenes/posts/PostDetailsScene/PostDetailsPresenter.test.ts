import { Feed } from '@/data/models/Feed';
import { Location } from '@/data/models/Location';
import { User } from '@/data/models/User';
import { PostDetailsPresenter } from './PostDetailsPresenter';
import { PostDetailsScene } from './PostDetailsScene';

test('a secret place has no pin, but its author sees the map around it', () => {
  const user = Object.assign(new User(), { uuid: 'ana' });
  const location = new Location(44.72, 26.17);
  const post = Object.assign(new Feed(), { user, location, isLocationVisible: false });
  const shownTo = (reader: User) => {
    User.currentUser = reader;
    const model = new PostDetailsScene.Model();
    new PostDetailsPresenter(model).present(post, {});
    return model.detailsView.shownRows?.map;
  };
  expect(shownTo(user)).toMatchObject({ pin: undefined, region: location });
  expect(shownTo(new User())).not.toMatchObject({ region: location });
});
