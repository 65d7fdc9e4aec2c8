import { Configuration } from '@/core/Configuration';
import { User } from '@/data/models/User';
import { logAnalyticsEvent } from '@/platform/analytics';
import { AnalyticsEvent } from './AnalyticsEvent';
import { AnalyticsManager } from './AnalyticsManager';

jest.mock('@/platform/analytics', () => ({ logAnalyticsEvent: jest.fn() }));
const log = jest.mocked(logAnalyticsEvent);

const press = () =>
  new AnalyticsEvent(AnalyticsEvent.Type.onPress, AnalyticsEvent.ScreenName.catchDetails);

test('a press is sent with what is known of it', async () => {
  Configuration.instance.appVersionNumber = '2.1';
  const anonymous = press();
  User.currentUser = Object.assign(new User(), { uuid: 'u1' });
  const like = Object.assign(press(), {
    buttonName: AnalyticsEvent.ButtonName.actionLike,
    entityType: AnalyticsEvent.Entity.Type.catch,
    entityId: 'c1',
  });
  await new AnalyticsManager().trackEvent(anonymous);
  await new AnalyticsManager().trackEvent(like);
  const common = {
    screen_name: 'catch_details',
    app_platform: 'android',
    app_version: '2.1',
    app_build: '',
  };
  const likeOnly = {
    current_user_id: 'u1',
    button_name: 'action_like',
    entity_type: 'catch',
    entity_id: 'c1',
  };
  expect(log.mock.calls).toEqual([
    ['lumaro_on_press', common],
    ['lumaro_on_press', { ...common, ...likeOnly }],
  ]);
});

test('a failure goes no further than the console', async () => {
  const print = jest.spyOn(console, 'error').mockImplementation();
  log.mockRejectedValue(new Error('offline'));
  await new AnalyticsManager().trackEvent(press());
  expect(print).toHaveBeenCalledWith('AnalyticsManager trackEvent error: Error: offline');
});
