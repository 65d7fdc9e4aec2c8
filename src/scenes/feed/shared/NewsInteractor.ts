import type { Feed } from '@/data/models/Feed';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { User } from '@/data/models/User';
import { CardListInteractor } from '@/scenes/shared/cards/CardListInteractor';
import type { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import type { BlockedUsers } from './BlockedUsers';

/** Cards of everybody, except of those whom the user doesn't want to see. */
export abstract class NewsInteractor<
  Presenter extends CardListPresenter = CardListPresenter,
> extends CardListInteractor<Presenter> {
  protected readonly userId = User.currentUser?.uuid ?? '';
  protected abstract readonly blockedUsers: BlockedUsers;
  private knownBlockedUsers: Promise<void> | undefined;

  override shouldSetupScene() {
    if (!this.userId) return;
    this.knownBlockedUsers = this.blockedUsers.observe(this.userId, this.onChangeBlockedUsers);
    this.lifetime.add(() => this.blockedUsers.stop());
    super.shouldSetupScene();
  }

  isHidden({ user }: Feed): boolean {
    return !user?.uuid || this.blockedUsers.includes(user);
  }

  override async prepareItems(feeds: Feed[]): Promise<void> {
    await Promise.all([this.knownBlockedUsers, super.prepareItems(feeds)]);
  }

  private readonly onChangeBlockedUsers = () => {
    this.listDidChange(this.shownList);
    if (this.shownList.isBlank()) this.shouldFetchPage();
  };

  /** Nobody reports oneself. */
  protected override moreChoices(feed: Feed) {
    const choices = super.moreChoices(feed);
    return isCurrentUser(feed.user) ? choices.slice(1) : choices;
  }
}
