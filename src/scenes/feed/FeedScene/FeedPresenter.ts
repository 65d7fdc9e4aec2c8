/*
 * Turns what the interactor found out into changes of the feed's models and redraws just the part
 * concerned. The header is built anew and reaches the screen through a redraw of the list, while
 * page turns, the banner and the floating button go to their own views. The overridden fields set
 * options of the base class.
 */
import { fill } from '@/core/helpers/fill';
import type { Announcement } from '@/data/models/Announcement';
import { Feed } from '@/data/models/Feed';
import type { User } from '@/data/models/User';
import { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import { redraw } from '@/ui/kit/base/redraw';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { FeedAnnouncementsView } from './FeedAnnouncementsView';
import { FeedHeaderView } from './FeedHeaderView';
import { FeedLocalization } from './FeedLocalization';
import type { FeedModels } from './FeedModels';
import { FeedStyle } from './FeedStyle';

export class FeedPresenter extends CardListPresenter<FeedModels.Model> {
  protected override readonly isOwnNameEnabled = true;
  protected override readonly noMoreItemsText = FeedLocalization.instance.noMoreItemsText;
  protected override readonly hasEmptyState = false;
  private readonly userPresenter = new UserPresenter();

  presentHeader(announcements: Announcement[], selectedIndex: number, activeUsers: User[]) {
    const { avatarDimension } = FeedStyle.instance.activeUserCell;
    // A new object rather than a changed one, because FeedHeaderView compares its model by
    // identity. The name is the first that isn't null or undefined, so an empty first name would
    // stand.
    const headerView = fill(new FeedHeaderView.Model(), {
      announcements: new FeedAnnouncementsView.Model(announcements, selectedIndex),
      activeUsers: activeUsers.map((user) => ({
        user,
        name: user.firstName ?? user.lastName ?? user.username,
        avatar: this.userPresenter.avatarImageViewModel(avatarDimension, user),
      })),
    });
    // Has to come before the redraw of the list, as the scene's renderHeader reads the header from
    // this model and would otherwise draw the old one.
    fill(this.model, { headerView });
    const showHeader = announcements.length > 0 || activeUsers.length > 0;
    redraw(this.model.listView, { showHeader });
  }

  presentAnnouncementState(index: number) {
    // Goes through this.model at each call, since presentHeader exchanges the announcements'
    // model.
    redraw(this.model.headerView.announcements, { selectedIndex: index });
  }

  presentUpdatesBanner({ type }: Feed) {
    const { newCatchAddedText, newPostAddedText } = FeedLocalization.instance;
    // Whatever isn't a catch is announced as a post.
    this.setBannerText(type === Feed.Type.catch ? newCatchAddedText : newPostAddedText);
  }

  presentNoUpdatesBanner() {
    this.setBannerText(undefined);
  }

  private setBannerText(text: string | undefined) {
    const { bannerView } = this.model;
    // At the top of the list, scrolling can ask for no banner again and again; with the text
    // unchanged nothing is redrawn.
    if (bannerView.text !== text) redraw(bannerView, { text });
  }

  presentScrollToTop() {
    this.model.listView.viewInterface?.scrollToTop();
  }

  /** The button's text comes and goes, so that it is noticed. */
  presentFloatingButtonText() {
    // Without a mounted view neither method runs and the flag stays, so the next tick tries the
    // same direction again.
    const { isTextVisible, viewInterface } = this.model.floatingButton;
    if (isTextVisible) viewInterface?.hideText();
    else viewInterface?.showText();
  }
}
