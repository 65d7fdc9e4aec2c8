import { OperationError } from '@/core/OperationError';
import { User } from '@/data/models/User';
import { UserTask } from '@/data/services/users/UserTask';
import { SceneRouter } from '@/navigation/SceneRouter';
import { announceInternetReturn, isReturnAwaited } from '@/platform/internet';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { PushNotificationSettingsInteractor } from './PushNotificationSettingsInteractor';
import { PushNotificationSettingsModels } from './PushNotificationSettingsModels';
import { PushNotificationSettingsPresenter } from './PushNotificationSettingsPresenter';

const settle = () => new Promise(setImmediate);

test('a switch whose answer was lost shows once the line is back, on a new page, too', async () => {
  const { noInternetConnection } = OperationError;
  const settings = { isLikeEnabled: true };
  const newAna = () => {
    const pushNotificationSettings = Object.assign(new User.PushNotificationSettings(), settings);
    return Object.assign(new User(), { uuid: 'ana', pushNotificationSettings });
  };
  User.currentUser = newAna();
  const fetchUser = jest.spyOn(UserTask.prototype, 'fetchUser');
  fetchUser.mockImplementation(async () => newAna());
  jest.spyOn(UserTask.prototype, 'updatePushNotificationSettings').mockImplementation(() => {
    settings.isLikeEnabled = false;
    return Promise.reject(noInternetConnection);
  });

  const openPage = () => {
    const { rows } = new PushNotificationSettingsModels.Model();
    const [row] = rows;
    if (!row) throw new Error('There is no switch.');
    const router = new SceneRouter({ props: recordNavigation() });
    const presenter = new PushNotificationSettingsPresenter();
    const interactor = new PushNotificationSettingsInteractor(rows, presenter, router);
    interactor.shouldSetupScene();
    return { row, interactor };
  };
  const page = openPage();
  await settle();
  fetchUser.mockRejectedValue(noInternetConnection);
  page.interactor.shouldUpdate(page.row, false);
  await settle();
  const newPage = openPage();
  await settle();
  const shown = () => [page, newPage].map(({ row }) => row.view.isEnabled);
  expect(shown()).toEqual([true, true]);
  fetchUser.mockImplementation(async () => newAna());
  announceInternetReturn();
  await settle();
  expect(shown()).toEqual([false, false]);
  expect(isReturnAwaited()).toBe(false);
});
