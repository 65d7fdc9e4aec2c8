import { SceneRouter } from '@/navigation/SceneRouter';
import { permissionStatus, requestPermission } from '@/platform/pushMessages';
import { PermissionsPresenter } from '../shared/PermissionsPresenter';
import { OnboardingNotificationPermissionsInteractor } from './OnboardingNotificationPermissionsInteractor';

jest.mock('@/platform/pushMessages');

test('two taps ask once, and lead on once', async () => {
  jest.mocked(permissionStatus).mockResolvedValue(-1);
  jest.mocked(requestPermission).mockResolvedValue(1);
  const push = jest.fn();
  const navigation = { push, navigate() {}, goBack() {}, popToTop() {}, isCovered: () => false };
  const page = new OnboardingNotificationPermissionsInteractor(
    new PermissionsPresenter(new PermissionsPresenter.Model()),
    new SceneRouter({ props: { navigation } }),
  );
  page.shouldSetupScene();
  await new Promise(setImmediate);
  page.shouldContinue();
  page.shouldContinue();
  await new Promise(setImmediate);
  expect(requestPermission).toHaveBeenCalledTimes(1);
  expect(push).toHaveBeenCalledTimes(1);
});
