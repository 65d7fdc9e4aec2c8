import { User } from '@/data/models/User';
import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { TestSource } from '../../../../tests/support/TestSource';
import { LeaderboardInteractor } from './LeaderboardInteractor';
import { LeaderboardModels } from './LeaderboardModels';
import { LeaderboardPresenter } from './LeaderboardPresenter';

const mockUsers = new TestSource<User>();
jest.mock('./LeaderboardWorker', () => ({
  LeaderboardWorker: class {
    readonly activeUsers = { fetchPage: mockUsers.fetchPage, reset: mockUsers.reset };
  },
}));

const settle = () => new Promise((resolve) => setTimeout(resolve));

function fisherman(uuid: string, pointCount: number, firstName = uuid): User {
  const experience = Object.assign(new User.Experience(), { pointCount });
  return Object.assign(new User(), { uuid, firstName, experience });
}

test('who loses points between two pages keeps the place they had, with its points', async () => {
  const model = new LeaderboardModels.Model();
  const router = new SceneRouter({ props: recordNavigation() });
  const interactor = new LeaderboardInteractor(new LeaderboardPresenter(model), router);
  interactor.shouldSetupScene();
  mockUsers.answerPage(0, { added: [fisherman('ana', 90), fisherman('ion', 80)], isLast: false });
  await settle();
  interactor.shouldFetchPage();
  mockUsers.answerPage(1, { added: [fisherman('ana', 70, 'Ana Maria')], isLast: true });
  await settle();
  const rows = model.listView.displayedItems.map((user) => [user.firstName, User.pointCount(user)]);
  expect(rows).toEqual([
    ['Ana Maria', 90],
    ['ion', 80],
  ]);
  interactor.lifetime.end();
});
