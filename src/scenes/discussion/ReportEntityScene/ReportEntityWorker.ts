import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Report } from '@/data/models/Report';
import { pagesOf } from '@/scenes/shared/list/ListSource';

export class ReportEntityWorker {
  private readonly reportTask = TaskConfigurator.instance.reportTask();

  reasonsFor({ type }: Report.Entity) {
    const { fetchReasons, resetFetchReasons } = this.reportTask;
    return pagesOf(({ limit }) => fetchReasons({ type, limit }), resetFetchReasons);
  }

  async addReport(report: Report): Promise<void> {
    await this.reportTask.addReport(report);
  }
}
