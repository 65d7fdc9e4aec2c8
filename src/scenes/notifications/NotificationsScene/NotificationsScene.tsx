import { View } from 'react-native';
import type { Notification } from '@/data/models/Notification';
import { ListView } from '@/scenes/shared/list/ListView';
import { OnceShown } from '@/scenes/shared/OnceShown';
import { TabScene } from '@/scenes/shared/TabScene';
import { EmptyListFrame } from '@/ui/kit/lists/EmptyListFrame';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { PermissionBannerView } from '@/ui/shared/rows/PermissionBannerView';
import { NotificationsCell } from './NotificationsCell';
import { NotificationsInteractor } from './NotificationsInteractor';
import { NotificationsLocalization } from './NotificationsLocalization';
import { NotificationsModels } from './NotificationsModels';
import { NotificationsPresenter } from './NotificationsPresenter';
import { NotificationsRouter } from './NotificationsRouter';
import { NotificationsStyle } from './NotificationsStyle';

/** The third tab: what others have done that concerns the user. */
export class NotificationsScene extends TabScene<NotificationsModels.Model> {
  static readonly Model = NotificationsModels.Model;

  protected override readonly router = new NotificationsRouter(this);
  private readonly presenter = new NotificationsPresenter(this.props.model);
  protected readonly interactor = new NotificationsInteractor(
    this.presenter,
    this.router,
    this.props.delegate,
  );

  private readonly openSubject = (notification: Notification) =>
    this.router.navigateToSubject(notification);
  private readonly openSource = (notification: Notification) =>
    this.router.navigateToSource(notification);
  private readonly openFeed = ({ feed }: Notification) => this.router.navigateToFeed(feed);

  private readonly renderNotification = (notification: Notification) => (
    <UnderlinedRow>
      <NotificationsCell
        model={this.presenter.cell(notification)}
        onPress={this.openSubject}
        onPressSource={this.openSource}
        onPressFeed={this.openFeed}
      />
    </UnderlinedRow>
  );

  override render() {
    const { navigationView, bannerView, listView } = this.props.model;
    return (
      <View style={NotificationsStyle.instance.layout.content}>
        <NavigationView model={navigationView} />
        <PermissionBannerView model={bannerView} onPressButton={() => this.router.openSettings()} />
        <OnceShown onShow={this.interactor.shouldShowList}>
          <ListView
            model={listView}
            interactor={this.interactor}
            renderCell={this.renderNotification}
            renderEmptyState={() => (
              <EmptyListFrame>
                {NotificationsLocalization.instance.noNotificationsText}
              </EmptyListFrame>
            )}
          />
        </OnceShown>
      </View>
    );
  }
}
