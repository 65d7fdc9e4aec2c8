import { ApplicationLimits } from '@/core/ApplicationLimits';
import { fill } from '@/core/helpers/fill';
import { generateUuid } from '@/core/helpers/identifiers';
import { Report } from '@/data/models/Report';
import { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { withToggled } from '@/scenes/shared/choice/withToggled';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import { Work } from '@/scenes/shared/Work';
import type { ReportEntityPresenter } from './ReportEntityPresenter';
import { ReportEntityWorker } from './ReportEntityWorker';

export class ReportEntityInteractor extends ListInteractor<Report.Reason, ReportEntityPresenter> {
  private readonly worker = new ReportEntityWorker();
  private readonly sending = new Work(this.router);
  /** Chosen once: sent again, it is the same report. */
  private readonly reportId = generateUuid();
  private text: string | undefined;
  private selectedIds: ReadonlySet<string | undefined> = new Set();

  constructor(
    private readonly entity: Report.Entity,
    presenter: ReportEntityPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const reasons = this.worker.reasonsFor(this.entity);
    return [this.hold(reasons, ApplicationLimits.PaginationLimit.reportReasons)] as const;
  }

  shouldUpdateText(text: string) {
    this.text = text;
    this.presentReportState();
  }

  shouldSelectReason(id: string | undefined) {
    const reason = this.find(id);
    if (!reason || this.sending.isBusy) return;
    this.selectedIds = withToggled(this.selectedIds, id);
    this.presenter.presentSelection(this.selectedIds, reason);
    this.presentReportState();
  }

  private presentReportState() {
    this.presenter.presentReportState(!this.canReport());
  }

  private canReport(): boolean {
    return !!this.text || this.selectedIds.size > 0;
  }

  shouldReport() {
    if (!this.canReport()) return;
    const report = this.newReport();
    void this.sending.do(
      async () => {
        await this.sending.save(this.reportId, () => this.worker.addReport(report));
        return () => this.router.dismissScene();
      },
      (isSending) => this.presenter.presentSending(isSending),
    );
  }

  private newReport(): Report {
    const now = new Date();
    return fill(new Report(), {
      uuid: this.reportId,
      createdAt: now,
      updatedAt: now,
      user: User.currentUser,
      text: this.text,
      // In the order of the list, not of the choice.
      reasons: this.shownList.items.filter(({ uuid }) => this.selectedIds.has(uuid)),
      entityUuid: this.entity.uuid,
      entityType: this.entity.type,
    });
  }
}
