import { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { RoutedScene } from '@/scenes/shared/RoutedScene';
import { Work } from '@/scenes/shared/Work';
import type { PushNotificationSettingsModels } from './PushNotificationSettingsModels';
import type { PushNotificationSettingsPresenter } from './PushNotificationSettingsPresenter';
import { PushNotificationSettingsWorker } from './PushNotificationSettingsWorker';

/** Saves each switch as it is pressed, one at a time. */
export class PushNotificationSettingsInteractor implements RoutedScene.Interactor {
  private readonly worker = new PushNotificationSettingsWorker();
  private readonly work: Work;

  constructor(
    private readonly presenter: PushNotificationSettingsPresenter,
    router: SceneRouter,
  ) {
    this.work = new Work(router);
  }

  shouldSetupScene() {}

  shouldEndScene() {
    this.work.end();
  }

  shouldUpdate(type: PushNotificationSettingsModels.Type, value: boolean) {
    const userId = User.currentUser?.uuid;
    if (!userId) return;
    void this.work.do(
      async () => {
        await this.worker.updateSettings(userId, type, value);
        return () => this.presenter.presentEnabled(type, value);
      },
      (isLoading) => this.presenter.presentLoading(type, isLoading),
    );
  }
}
