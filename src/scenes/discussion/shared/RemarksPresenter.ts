import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { RemarkModel } from '@/ui/shared/parts/RemarkModel';

export abstract class RemarksPresenter<
  Remark extends HeldList.Item,
  Cell extends ListPresenter.Cell = ListPresenter.Cell,
> extends ListPresenter<Remark, Cell> {
  protected override readonly hasEmptyState = true;
  private readonly busyIds = new Set<string | undefined>();

  /** While a remark is being deleted, its row shows so, whatever else redraws it. */
  protected markDeletion({ uuid }: Remark, row: RemarkModel) {
    const isDeleting = this.busyIds.has(uuid);
    Object.assign(row, { isMoreLoading: isDeleting, isMoreDisabled: isDeleting });
  }

  presentDeletion(remark: Remark, isDeleting: boolean) {
    if (isDeleting) this.busyIds.add(remark.uuid);
    else this.busyIds.delete(remark.uuid);
    this.presentUpdatedItems([remark]);
  }
}
