import './support/googleServices';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { settle } from './support/settle';
import { closeApp, receiveMessage, shown, tapMessage, tapShown } from './support/notifications';

const onPress = jest.fn();
let manager: RemoteNotificationsManager;
let notificationCount = 0;

/** Observes messages and taps as the main scene does. */
async function openMainScene() {
  manager = new RemoteNotificationsManager(onPress);
  void manager.getInitialNotification();
  manager.registerForegroundEvent();
  manager.registerReceiveMessage();
  manager.registerNotificationAppOpened();
  await settle();
}

const newData = () => ({
  type: 'user_catch_like',
  id: 'c1',
  notificationId: `n${++notificationCount}`,
});

beforeAll(() => {
  TaskConfigurator.instance.environment = TaskEnvironment.production;
  new RemoteNotificationsManager().registerBackgroundEvent();
});

afterEach(() => {
  manager.unregister();
  closeApp();
  onPress.mockClear();
});

test.each([
  ['with', newData()],
  ['without', {}],
])('an open app shows a message %s data', async (_, data) => {
  await openMainScene();
  const notification = { title: 'Apreciere', body: 'Ion ți-a apreciat captura' };
  receiveMessage({ notification, data });
  await settle();
  expect(shown).toMatchObject([notification]);
});

describe.each([
  ['message', tapMessage],
  ['notification of the app', tapShown],
])('a tap on a %s leads to its subject', (_, tap) => {
  test('when it starts the app', async () => {
    tap(newData(), { startsApp: true });
    await openMainScene();
    expect(onPress.mock.calls).toEqual([['user_catch_like', 'c1']]);
  });

  test('from the background, and only once', async () => {
    await openMainScene();
    tap(newData(), { startsApp: false });
    await settle();
    expect(onPress.mock.calls).toEqual([['user_catch_like', 'c1']]);
    // Somebody signs out and in again.
    manager.unregister();
    await openMainScene();
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});

test('a tap that was followed before the system ended the app is not followed again', async () => {
  await new UserDefaultsManager().saveFollowedNotifications(['n0']);
  tapMessage({ ...newData(), notificationId: 'n0' }, { startsApp: true });
  await openMainScene();
  expect(onPress).not.toHaveBeenCalled();
});

test('whoever signs in while the last token is being deleted gets another one', async () => {
  const [first, second] = [new RemoteNotificationsManager(), new RemoteNotificationsManager()];
  const token = await first.fetchToken();
  void first.deleteToken();
  const next = await second.fetchToken();
  expect([typeof next, next === token, await second.fetchToken()]).toEqual(['string', false, next]);
});
