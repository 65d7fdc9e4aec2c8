import type { Report } from '@/data/models/Report';
import { ChoiceCell } from '@/scenes/shared/choice/ChoiceCell';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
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
    return Object.assign(new ChoiceCell.Model(), { id, title, subtitle, isSelected });
  }

  presentSelection(selectedIds: ReadonlySet<string | undefined>, changed: Report.Reason) {
    this.selectedIds = selectedIds;
    this.presentUpdatedItems([changed]);
  }

  presentReportState(isDisabled: boolean) {
    const { reportButton } = this.model;
    reportButton.isDisabled = isDisabled;
    reportButton.viewInterface?.reload();
  }

  presentSending(isSending: boolean) {
    const { detailsInput, reportButton } = this.model;
    detailsInput.isEnabled = !isSending;
    detailsInput.viewInterface?.reload();
    reportButton.isLoading = isSending;
    reportButton.viewInterface?.reload();
  }
}
