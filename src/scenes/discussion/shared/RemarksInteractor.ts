import { isCurrentUser } from '@/data/models/isCurrentUser';
import type { Report } from '@/data/models/Report';
import type { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { reportChoice } from '@/scenes/shared/menus/choices';
import { OwnItems } from '@/scenes/shared/menus/OwnItems';
import { showSheet } from '@/ui/shared/alerts/showSheet';

/** What people have said about one thing. Each can delete their own remarks and report the others. */
export abstract class RemarksInteractor<
  Remark extends RemarksInteractor.Remark,
  Presenter extends ListPresenter<Remark> = ListPresenter<Remark>,
>
  extends ListInteractor<Remark, Presenter>
  implements OwnItems.Owner<Remark>
{
  private readonly ownRemarks: OwnItems<Remark>;

  constructor(
    presenter: Presenter,
    router: SceneRouter,
    kind: OwnItems.Kind<Remark>,
    private readonly reportedType: Report.Reason.Type,
  ) {
    super(presenter, router);
    this.ownRemarks = new OwnItems(router, kind, this);
  }

  shouldOpenAuthor(id: string | undefined) {
    const userId = this.find(id)?.user?.uuid;
    if (userId) this.router.navigateToUserProfile(userId);
  }

  shouldShowMore(id: string | undefined) {
    const remark = this.find(id);
    if (!remark) return;
    const choices = isCurrentUser(remark.user)
      ? this.ownRemarks.choices(remark)
      : [reportChoice(this.router, remark, this.reportedType)];
    showSheet(this.router, choices);
  }

  ownItemIsBeingDeleted(remark: Remark, isDeleting: boolean) {
    this.presenter.presentBusy(remark, isDeleting);
  }

  ownItemWasDeleted(remark: Remark) {
    this.shownList.remove(remark);
  }
}

export namespace RemarksInteractor {
  export interface Remark extends HeldList.Item {
    user?: User;
  }
}
