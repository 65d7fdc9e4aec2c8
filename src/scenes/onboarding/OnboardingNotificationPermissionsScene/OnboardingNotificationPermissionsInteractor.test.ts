import { SceneRouter } from '@/navigation/SceneRouter';
import { permissionStatus, requestPermission } from '@/platform/pushMessages';
import { PermissionsModel } from '../shared/PermissionsModel';
import { OnboardingNotificationPermissionsInteractor } from './OnboardingNotificationPermissionsInteractor';
import { OnboardingNotificationPermissionsPresenter } from './OnboardingNotificationPermissionsPresenter';

jest.mock('@/platform/pushMessages');

test('two taps ask once, and lead on once', async () => {
  jest.mocked(permissionStatus).mockResolvedValue(-1);
  jest.mocked(requestPermission).mockResolvedValue(1);
  const push = jest.fn();
  const navigation = { push, navigate() {}, goBack() {}, popToTop() {}, isCovered: () => false };
  const page = new OnboardingNotificationPermissionsInteractor(
    new OnboardingNotificationPermissionsPresenter(new PermissionsModel()),
    new SceneRouter({ props: { navigation } }),
  );
  await page.shouldFetchPermissions();
  page.shouldContinue();
  page.shouldContinue();
  await new Promise(setImmediate);
  expect(requestPermission).toHaveBeenCalledTimes(1);
  expect(push).toHaveBeenCalledTimes(1);
});
