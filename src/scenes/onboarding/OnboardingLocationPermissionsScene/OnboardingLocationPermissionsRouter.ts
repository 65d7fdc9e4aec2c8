import { EventManager } from '@/core/EventManager';
import { SceneRouter } from '@/navigation/SceneRouter';

export class OnboardingLocationPermissionsRouter extends SceneRouter {
  navigateToMain() {
    EventManager.instance.sendOnboardingPermissionsCompleteEvent();
  }
}
