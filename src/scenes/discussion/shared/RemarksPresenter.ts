import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { RemarkModel } from '@/ui/shared/parts/RemarkModel';

export abstract class RemarksPresenter<
  Remark extends HeldList.Item,
  Cell extends RemarkModel = RemarkModel,
> extends ListPresenter<Remark, Cell> {
  /** While a remark is being deleted, its row shows so. */
  protected markDeletion(remark: Remark, row: Cell) {
    return Object.assign(row, { isMoreLoading: this.isBusy(remark) });
  }
}
