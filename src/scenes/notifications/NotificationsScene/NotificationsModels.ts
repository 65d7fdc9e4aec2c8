import { fill } from '@/core/helpers/fill';
import type { Notification } from '@/data/models/Notification';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { PermissionBannerView } from '@/ui/shared/rows/PermissionBannerView';
import { NotificationsLocalization } from './NotificationsLocalization';

const { title, permissionsBannerTitle, permissionsBannerSubtitle } =
  NotificationsLocalization.instance;

export namespace NotificationsModels {
  export class Model extends ListPresenter.Model<Notification> {
    readonly navigationView = fill(new NavigationView.Model(), {
      title,
      showBackButton: false,
    });
    readonly bannerView = new PermissionBannerView.Model(
      permissionsBannerTitle,
      permissionsBannerSubtitle,
    );
  }
}
