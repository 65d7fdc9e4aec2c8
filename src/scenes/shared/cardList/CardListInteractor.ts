import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import type { HeldList } from '@/scenes/shared/liveList/HeldList';
import { LiveListInteractor } from '@/scenes/shared/liveList/LiveListInteractor';
import type { LiveSource } from '@/scenes/shared/liveList/LiveSource';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';
import { BlockedUsers } from './BlockedUsers';
import { CardActions } from './CardActions';
import { CardLikes } from './CardLikes';
import type { CardListPresenter } from './CardListPresenter';

/** Lists of catches and posts: which of them the user likes, and whose are not to be seen. */
export abstract class CardListInteractor<Presenter extends CardListPresenter = CardListPresenter>
  extends LiveListInteractor<Feed, Presenter>
  implements CardLikes.Delegate
{
  protected readonly userId = User.currentUser?.uuid ?? '';
  private readonly feedTask = TaskConfigurator.instance.feedTask();
  private readonly blockedUsers = new BlockedUsers();
  private knownBlockedUsers: Promise<void> | undefined;
  private readonly likes = new CardLikes(this.presenter.cards, this);
  private readonly actions = new CardActions(this.presenter, this.router, this.likes);

  protected holdCards(source: LiveSource<Feed>): HeldList<Feed> {
    return this.hold(source, ApplicationLimits.PaginationLimit.feeds);
  }

  override shouldSetupScene() {
    if (!this.userId) return;
    this.likes.observe();
    this.knownBlockedUsers = this.blockedUsers.observe(this.userId, this.onChangeBlockedUsers);
    super.shouldSetupScene();
  }

  override shouldEndScene() {
    this.likes.stop();
    this.blockedUsers.stop();
    super.shouldEndScene();
  }

  shouldHandleAction(action: CardActions.Action, id: string | undefined, image = 0) {
    const feed = this.shownList.items.find(({ uuid }) => uuid === id);
    if (feed) this.actions.handle(action, feed, image);
  }

  override updateItem(feed: Feed, source: Feed) {
    Feed.updateFeed(feed, source);
  }

  isHidden({ user }: Feed): boolean {
    return !user?.uuid || this.blockedUsers.includes(user);
  }

  async prepareItems(feeds: Feed[]): Promise<void> {
    await Promise.all([this.knownBlockedUsers, this.findLikes(feeds)]);
  }

  /** When that fails, the cards show all the same. */
  private async findLikes(feeds: Feed[]): Promise<void> {
    const request = { userId: this.userId, feedsIds: feeds.flatMap(({ uuid }) => uuid ?? []) };
    const { feedsIds } = await this.feedTask
      .fetchLikedFeeds(request)
      .catch(() => ({ feedsIds: [] }));
    for (const uuid of feedsIds) this.presenter.cards.of({ uuid }).isLiked = true;
  }

  private readonly onChangeBlockedUsers = () => {
    this.listDidChange(this.shownList);
    if (this.shownList.visibleItems().length === 0) this.shouldFetchPage();
  };

  heldFeeds(id: string): Feed[] {
    return this.lists.flatMap(({ items }) => items.filter(({ uuid }) => uuid === id));
  }

  likeDidChange(feed: Feed) {
    this.presenter.presentUpdatedItems([feed]);
  }

  likeDidFail(error: OperationError) {
    showErrorAlert(this.router, error);
  }
}
