import { ApplicationLimits } from '@/core/ApplicationLimits';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import type { Notification } from '@/data/models/Notification';
import type { TabDelegate } from '@/navigation/SceneProps';
import { observeAppInView } from '@/platform/appInView';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { NotificationsPresenter } from './NotificationsPresenter';
import type { NotificationsRouter } from './NotificationsRouter';
import { NotificationsWorker } from './NotificationsWorker';

export class NotificationsInteractor extends ListInteractor<Notification, NotificationsPresenter> {
  private readonly worker = new NotificationsWorker();
  private isShown = false;

  constructor(
    presenter: NotificationsPresenter,
    router: NotificationsRouter,
    private readonly delegate: TabDelegate | undefined,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const { notifications } = this.worker;
    return [this.hold(notifications, ApplicationLimits.PaginationLimit.notifications)] as const;
  }

  /** The user comes to the tab. */
  readonly shouldShowList = () => {
    if (this.isShown) return;
    this.isShown = true;
    this.shouldFetchPage();
  };

  /** Pages cost, and the dot needs none. */
  override shouldFetchPage() {
    if (this.isShown) super.shouldFetchPage();
  }

  override shouldSetupScene() {
    const { lifetime } = this;
    lifetime.add(
      observeAppInView((isInView) => {
        if (isInView) void this.shouldFetchPermissions();
      }),
    );
    void this.shouldFetchPermissions();
    lifetime.add(this.worker.observeNews(() => this.delegate?.showDotTab()));
    super.shouldSetupScene();
  }

  /** Whether the system shows push messages. */
  private async shouldFetchPermissions() {
    const settings = await new RemoteNotificationsManager().getNotificationSettings();
    this.presenter.presentPermissionsBanner(settings !== 'authorized');
  }
}
