import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import * as localNotifications from '@/platform/localNotifications';
import * as pushMessages from '@/platform/pushMessages';
import { RemoteNotificationsManager } from './RemoteNotificationsManager';

jest.mock('@/platform/localNotifications');
jest.mock('@/platform/pushMessages');
const shown = jest.mocked(localNotifications.displayNotification).mockResolvedValue();

const onPress = jest.fn();

function makeManager(environment: TaskEnvironment) {
  TaskConfigurator.instance.environment = environment;
  const manager = new RemoteNotificationsManager(onPress);
  manager.registerReceiveMessage();
  manager.registerForegroundEvent();
  return manager;
}

function receive(data: Record<string, string> | null) {
  const onMessage = jest.mocked(pushMessages.observeMessages).mock.lastCall?.[0];
  onMessage?.({ title: 'Captură nouă', body: 'Știucă de 4 kg', data });
}

function press(data: Record<string, string> | null) {
  jest.mocked(localNotifications.observePresses).mock.lastCall?.[0](data);
}

beforeEach(() => jest.clearAllMocks());

test('an open app shows messages, except the one that was just tapped', () => {
  makeManager(TaskEnvironment.production);
  press({ type: 'user_catch_add', id: 'c1', notificationId: 'n1' });
  receive({ notificationId: 'n1' });
  receive({ type: 'user_catch_add', id: 'c2' });
  expect(shown).not.toHaveBeenCalled();
  receive({ notificationId: 'n2' });
  receive(null);
  expect(shown.mock.calls.map(([{ id, body }]) => [id, body])).toEqual([
    ['n2', 'Știucă de 4 kg'],
    [null, 'Știucă de 4 kg'],
  ]);
});

test.each([
  ['image/jpeg', [{ url: 'https://example.com/a', typeHint: 'public.jpeg' }]],
  ['image/png', [{ url: 'https://example.com/a', typeHint: 'public.png' }]],
  ['image/webp', []],
])('a picture of the type %s', (imageType, attachments) => {
  makeManager(TaskEnvironment.production);
  receive({ notificationId: 'n', imageUrl: 'https://example.com/a', imageType });
  expect(shown.mock.lastCall?.[0].ios.attachments).toEqual(attachments);
});

test('a tap leads somewhere only with a known type and usable ids', () => {
  makeManager(TaskEnvironment.production);
  press(null);
  press({ type: 'fishing_trip_add', id: 'x', notificationId: 'n5' });
  press({ type: 'user_follow', notificationId: 'n5' });
  press({ type: 'user_follow', id: 'u1/tokens/t1', notificationId: 'n5' });
  expect(onPress).not.toHaveBeenCalled();
  press({ type: 'user_follow', id: 'u1', notificationId: 'n5' });
  expect(onPress.mock.calls).toEqual([['user_follow', 'u1']]);
});

test('without a backend nothing is subscribed to, and the permission is asked for all the same', async () => {
  const manager = makeManager(TaskEnvironment.memory);
  const onToken = jest.fn();
  manager.refreshToken(onToken);
  expect(onToken.mock.calls).toEqual([['']]);
  expect(pushMessages.observeMessages).not.toHaveBeenCalled();
  jest.mocked(pushMessages.permissionStatus).mockResolvedValue(1);
  expect(await manager.getNotificationSettings()).toBe('authorized');
});
