import { User } from '@/data/models/User';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { Work } from '@/scenes/shared/Work';
import type { PushNotificationSettingsModels } from './PushNotificationSettingsModels';
import type { PushNotificationSettingsPresenter } from './PushNotificationSettingsPresenter';
import { PushNotificationSettingsWorker } from './PushNotificationSettingsWorker';

/** Saves each switch as it is pressed, one at a time. */
export class PushNotificationSettingsInteractor extends SceneInteractor<PushNotificationSettingsPresenter> {
  private readonly worker = new PushNotificationSettingsWorker();
  private readonly work = new Work(this.router);

  shouldUpdate(row: PushNotificationSettingsModels.Row, value: boolean) {
    const { type } = row;
    const userId = User.currentUser?.uuid;
    if (!userId) return;
    void this.work.do(
      async () => {
        await this.work.save(type, () => this.worker.updateSettings(userId, type, value));
        return () => this.presenter.presentEnabled(row, value);
      },
      (isLoading) => this.presenter.presentLoading(row, isLoading),
    );
  }
}
