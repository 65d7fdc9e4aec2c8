import { fill } from '@/core/helpers/fill';
import type { Report } from '@/data/models/Report';
import { ChoiceCell } from '@/scenes/shared/choice/ChoiceCell';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { redraw } from '@/ui/kit/base/redraw';
import { ReportEntityLocalization } from './ReportEntityLocalization';
import type { ReportEntityModels } from './ReportEntityModels';

export class ReportEntityPresenter extends ListPresenter<
  Report.Reason,
  ChoiceCell.Model,
  ReportEntityModels.Model
> {
  protected override readonly noMoreItemsText = ReportEntityLocalization.instance.noMoreItemsText;
  private selectedIds: ReadonlySet<string | undefined> = new Set();

  protected override newCell({ uuid: id, title, subtitle }: Report.Reason) {
    const isSelected = this.selectedIds.has(id);
    return fill(new ChoiceCell.Model(), { id, title, subtitle, isSelected });
  }

  presentSelection(selectedIds: ReadonlySet<string | undefined>, changed: Report.Reason) {
    this.selectedIds = selectedIds;
    this.presentUpdatedItems([changed]);
  }

  presentReportState(isDisabled: boolean) {
    redraw(this.model.reportButton, { isDisabled });
  }

  presentSending(isSending: boolean) {
    redraw(this.model.detailsInput, { isEnabled: !isSending });
    redraw(this.model.reportButton, { isLoading: isSending });
  }
}
