import { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { SecondLook } from '@/scenes/shared/SecondLook';
import { Work } from '@/scenes/shared/Work';
import type { PushNotificationSettingsModels } from './PushNotificationSettingsModels';
import type { PushNotificationSettingsPresenter } from './PushNotificationSettingsPresenter';
import { PushNotificationSettingsWorker } from './PushNotificationSettingsWorker';

type Row = PushNotificationSettingsModels.Row;

/** Saves each switch as it is pressed, one at a time. */
export class PushNotificationSettingsInteractor extends SceneInteractor<PushNotificationSettingsPresenter> {
  private readonly userId = User.currentUser?.uuid ?? '';
  private readonly worker = new PushNotificationSettingsWorker();
  private readonly work = new Work(this.router);
  /** What is stored of them isn't known for sure. */
  private readonly doubtfulRows = new Set<Row>();
  private readonly secondLook = new SecondLook(
    this.lifetime,
    () => this.worker.fetchSettings(this.userId),
    (settings) => this.settleDoubts(settings),
  );

  constructor(
    private readonly rows: readonly Row[],
    presenter: PushNotificationSettingsPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  /** What was pressed on an earlier page may still be on its way, or have lost its answer. */
  override shouldSetupScene() {
    if (!this.userId) return;
    for (const row of this.rows) this.doubtfulRows.add(row);
    void this.secondLook.look();
  }

  shouldUpdate(row: Row, value: boolean) {
    if (!this.userId) return;
    void this.work.do(
      async () => {
        await this.save(row, value);
        return () => this.presenter.presentEnabled(row, value);
      },
      (isLoading) => this.presenter.presentLoading(row, isLoading),
    );
  }

  private async save(row: Row, value: boolean): Promise<void> {
    const { type } = row;
    await this.work.save(
      type,
      () => this.worker.updateSettings(this.userId, type, value),
      () => {
        this.doubtfulRows.add(row);
        this.secondLook.wait();
      },
    );
    this.doubtfulRows.delete(row);
  }

  private settleDoubts(settings: User.PushNotificationSettings | undefined) {
    if (!settings) return;
    for (const row of this.doubtfulRows) {
      this.worker.remember(this.userId, row.type, settings[row.type]);
      this.presenter.presentEnabled(row, settings[row.type]);
    }
    this.doubtfulRows.clear();
  }
}
