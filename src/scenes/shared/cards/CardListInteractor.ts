import { ApplicationLimits } from '@/core/ApplicationLimits';
import { copyFields } from '@/core/helpers/copyFields';
import { Feed } from '@/data/models/Feed';
import { KnownLikes } from '@/scenes/shared/likes/KnownLikes';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { ListSource } from '@/scenes/shared/list/ListSource';
import { reportChoice, shareChoice } from '@/scenes/shared/menus/choices';
import { type Choice, showSheet } from '@/ui/shared/alerts/showSheet';
import { CardActions } from './CardActions';
import type { CardListPresenter } from './CardListPresenter';

/** Lists of catches and posts, with all that can be tapped on a card. */
export abstract class CardListInteractor<
  Presenter extends CardListPresenter = CardListPresenter,
> extends ListInteractor<Feed, Presenter> {
  private readonly likes = KnownLikes.instance;
  private readonly actions = new CardActions(this.presenter.cards, this.router, (feed) =>
    showSheet(this.router, this.moreChoices(feed)),
  );

  protected holdCards(source: ListSource<Feed>): HeldList<Feed> {
    return this.hold(source, ApplicationLimits.PaginationLimit.feeds);
  }

  override shouldSetupScene() {
    this.lifetime.add(this.likes.observe((id) => this.likeDidChange(id)));
    super.shouldSetupScene();
  }

  shouldHandleAction(action: CardActions.Action, id: string | undefined, image?: number) {
    const feed = this.find(id);
    if (feed) this.actions.handle(action, feed, image);
  }

  /** Behind the three dots. */
  protected moreChoices(feed: Feed): Choice[] {
    return [reportChoice(this.router, feed, Feed.reportEntityType(feed)), this.shareChoice(feed)];
  }

  protected shareChoice(feed: Feed): Choice {
    return shareChoice(this.router, () => this.presenter.cards.share(feed));
  }

  updateItem(feed: Feed, source: Feed) {
    this.likes.learn(source);
    copyFields(feed, source);
  }

  /** The cards don't wait for their hearts. */
  prepareItems(feeds: Feed[]): Promise<unknown> {
    for (const feed of feeds) this.likes.learn(feed);
    this.likes.find(feeds.flatMap(({ uuid }) => uuid ?? [])).catch(() => {});
    return Promise.resolve();
  }

  listDidReceiveNews(_: HeldList<Feed>, feeds: Feed[]) {
    for (const feed of feeds) this.likes.learn(feed);
  }

  private likeDidChange(id: string) {
    const feeds = this.lists.flatMap(({ items }) => items.filter(({ uuid }) => uuid === id));
    for (const feed of feeds) feed.likeCount = this.likes.of(feed).likeCount ?? feed.likeCount;
    this.presenter.presentUpdatedItems(feeds);
  }
}
