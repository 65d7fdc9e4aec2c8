import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { User } from '@/data/models/User';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import { SecondLook } from '@/scenes/shared/SecondLook';
import { Work } from '@/scenes/shared/Work';
import { askToConfirm } from '@/ui/shared/alerts/askToConfirm';
import { BlockedUsersLocalization } from './BlockedUsersLocalization';
import type { BlockedUsersPresenter } from './BlockedUsersPresenter';
import { BlockedUsersWorker } from './BlockedUsersWorker';

export class BlockedUsersInteractor extends ListInteractor<User, BlockedUsersPresenter> {
  private readonly worker = new BlockedUsersWorker();
  /** Several can be unblocked at the same time, but each only once. */
  private readonly unblockings = new Map<User, Work>();

  protected override newLists() {
    const { blockedUsers } = this.worker;
    return [this.hold(blockedUsers, ApplicationLimits.PaginationLimit.blockedUsers)] as const;
  }

  shouldUnblock(userId: string | undefined) {
    const user = this.find(userId);
    if (!user) return;
    const question = BlockedUsersLocalization.unblockQuestion;
    askToConfirm(this.router, question, () => void this.unblock(user));
  }

  private unblock(user: User): Promise<void> {
    const unblocking = this.unblockings.get(user) ?? new Work(this.router);
    this.unblockings.set(user, unblocking);
    return unblocking.do(
      async () => {
        await unblocking.save(
          // As on profiles: who is blocked again there stays blocked.
          `block ${user.uuid}`,
          () => this.worker.unblockUser(user),
          () => this.lookAgainFor(user),
        );
        return () => this.shownList.remove(user);
      },
      (isUnblocking) => this.presenter.presentBusy(user, isUnblocking),
    );
  }

  private lookAgainFor(user: User) {
    const isBlocked = () => this.worker.fetchIsBlocked(user);
    const learn = (isStillBlocked: boolean) => !isStillBlocked && this.shownList.remove(user);
    new SecondLook(this.lifetime, isBlocked, learn).wait();
  }
}
