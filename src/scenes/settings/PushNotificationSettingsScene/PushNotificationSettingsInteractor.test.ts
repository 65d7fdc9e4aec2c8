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
  const settings = { isLikeEnabled: true };
  const newAna = () => {
    const pushNotificationSettings = Object.assign(new User.PushNotificationSettings(), settings);
    return Object.assign(new User(), { uuid: 'ana', pushNotificationSettings });
  };
  User.currentUser = newAna();
  jest.spyOn(UserTask.prototype, 'fetchUser').mockImplementation(() => Promise.resolve(newAna()));
  jest.spyOn(UserTask.prototype, 'updatePushNotificationSettings').mockImplementation(() => {
    settings.isLikeEnabled = false;
    return Promise.reject(OperationError.noInternetConnection);
  });

  const openPage = () => new PushNotificationSettingsModels.Model().rows[0];
  const row = openPage();
  if (!row) throw new Error('There is no switch.');
  const router = new SceneRouter({ props: recordNavigation() });
  const presenter = new PushNotificationSettingsPresenter();
  new PushNotificationSettingsInteractor(presenter, router).shouldUpdate(row, false);
  await settle();
  expect(row.view.isEnabled).toBe(true);
  announceInternetReturn();
  await settle();
  expect([row.view.isEnabled, openPage()?.view.isEnabled]).toEqual([false, false]);
  expect(isReturnAwaited()).toBe(false);
});
