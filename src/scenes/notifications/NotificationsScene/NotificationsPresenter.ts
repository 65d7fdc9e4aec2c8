import { fill } from '@/core/helpers/fill';
import { Feed } from '@/data/models/Feed';
import { Notification } from '@/data/models/Notification';
import { localizedTimeAgo } from '@/localization/localizedTimeAgo';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { redraw } from '@/ui/kit/base/redraw';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import type { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { PostPresenter } from '@/ui/shared/presenters/PostPresenter';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { type NotificationKind, notificationKinds } from './notificationKinds';
import { NotificationsCell } from './NotificationsCell';
import { NotificationsLocalization } from './NotificationsLocalization';
import type { NotificationsModels } from './NotificationsModels';
import { NotificationsStyle } from './NotificationsStyle';

const style = NotificationsStyle.instance.notificationsCell;

export class NotificationsPresenter extends ListPresenter<
  Notification,
  NotificationsCell.Model,
  NotificationsModels.Model
> {
  protected override readonly noMoreItemsText = NotificationsLocalization.instance.noMoreItemsText;
  private readonly userPresenter = new UserPresenter();
  private readonly waterPresenter = new FishingWaterPresenter();
  private readonly catchPresenter = new CatchPresenter();
  private readonly postPresenter = new PostPresenter();

  presentPermissionsBanner(isVisible: boolean) {
    redraw(this.model.bannerView, { isVisible });
  }

  protected override newCell(notification: Notification) {
    const { createdAt, type } = notification;
    const { userText, fishingWaterText, text }: Partial<NotificationKind> = type
      ? notificationKinds[type]
      : {};
    return fill(new NotificationsCell.Model(notification), {
      ...(userText !== undefined && this.aboutUser(notification, userText)),
      ...(fishingWaterText !== undefined && this.aboutWater(notification, fishingWaterText)),
      ...(text !== undefined && { texts: [nameText(text, false)] }),
      timeAgo: localizedTimeAgo(createdAt),
      feedPicture: this.feedPicture(notification),
    });
  }

  private aboutUser({ sender }: Notification, text: string) {
    const avatar = this.userPresenter.avatarImageViewModel(style.avatarDimension, sender);
    const name = nameText(this.userPresenter.name(sender), sender !== undefined);
    return { avatar, texts: [name, plainText(` ${text}`)] };
  }

  private aboutWater({ fishingWater }: Notification, text: string) {
    const { image, tintColor } = style.waterPlaceholder;
    const cover = this.waterPresenter.coverImage(fishingWater);
    const waterPicture = cover
      ? picture(cover)
      : { ...picture(new FallbackImage(image, [])), tintColor };
    const name = nameText(fishingWater?.name, fishingWater !== undefined);
    return { waterPicture, texts: [plainText(`${text} `), name, plainText('.')] };
  }

  private feedPicture({ type, feed }: Notification): LoadingImageView.Picture | undefined {
    if (type === Notification.Type.userFollow) return undefined;
    const presenter = feed?.type === Feed.Type.catch ? this.catchPresenter : this.postPresenter;
    const cover = presenter.coverImage(feed, true);
    return cover && picture(cover);
  }
}

function picture(image: FallbackImage): LoadingImageView.Picture {
  return { image, ...style.picture };
}

function nameText(name: string | undefined, isTappable: boolean): AttributedText {
  return fill(new AttributedText(name, style.nameStyle), { isTappable });
}

function plainText(text: string): AttributedText {
  return new AttributedText(text, style.textStyle);
}
