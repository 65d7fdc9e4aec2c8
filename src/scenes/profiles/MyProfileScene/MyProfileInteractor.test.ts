import { AppState } from 'react-native';
import { User } from '@/data/models/User';
import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { MyProfileInteractor } from './MyProfileInteractor';
import { MyProfileModels } from './MyProfileModels';
import { MyProfilePresenter } from './MyProfilePresenter';
import { MyProfileWorker } from './MyProfileWorker';

// Node has no view to come into.
jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });

const userWith = (changes: Partial<User>) =>
  Object.assign(new User(), { uuid: 'ana', username: 'ana' }, changes);

async function openProfile(user: User) {
  User.currentUser = user;
  const observeUser = jest
    .spyOn(MyProfileWorker.prototype, 'observeUser')
    .mockReturnValue(() => {});
  const model = new MyProfileModels.Model();
  const router = new SceneRouter({ props: recordNavigation() });
  const interactor = new MyProfileInteractor(new MyProfilePresenter(model), router);
  interactor.shouldSetupScene();
  await new Promise(setImmediate);
  const tell = observeUser.mock.lastCall?.[1] ?? (() => {});
  return { interactor, tell, rows: () => model.detailsView.shownRows };
}

afterEach(() => (User.currentUser = undefined));

test('what is new of the user counts everywhere, but nobody is signed in again by it', async () => {
  const { interactor, tell, rows } = await openProfile(userWith({}));
  const renamed = userWith({ username: 'ana.pop' });
  tell(renamed);
  expect(User.currentUser).toBe(renamed);
  expect(rows()?.header.username).toBe('ana.pop');

  User.currentUser = undefined;
  tell(userWith({}));
  expect(User.currentUser).toBeUndefined();
  interactor.lifetime.end();
});

test('a long description is folded until somebody unfolds it, and then stays so', async () => {
  const { interactor, tell, rows } = await openProfile(userWith({ description: 'a'.repeat(200) }));
  const isWhole = () => rows()?.description?.showFullText;
  expect(isWhole()).toBe(true);
  tell(userWith({ description: 'a'.repeat(201) }));
  expect(isWhole()).toBe(false);
  interactor.shouldUnfoldDescription();
  tell(userWith({ description: 'b'.repeat(201) }));
  expect(isWhole()).toBe(true);
  interactor.lifetime.end();
});
