import { EventManager } from '@/core/EventManager';
import { SceneRouter } from '@/navigation/SceneRouter';

export class AuthenticationRouter extends SceneRouter {
  navigateToMain() {
    EventManager.instance.sendAuthenticationConnectEvent();
  }
}
