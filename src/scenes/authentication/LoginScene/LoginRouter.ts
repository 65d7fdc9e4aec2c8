import { EventManager } from '@/core/EventManager';
import { SceneRouter } from '@/navigation/SceneRouter';

export class LoginRouter extends SceneRouter {
  navigateToMain() {
    EventManager.instance.sendLoginEvent();
  }
}
