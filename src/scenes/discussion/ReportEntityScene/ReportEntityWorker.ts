import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Report } from '@/data/models/Report';
import { pagesIn } from '@/scenes/shared/list/ListSource';

export class ReportEntityWorker {
  private readonly reportTask = TaskConfigurator.instance.reportTask();

  reasonsFor({ type }: Report.Entity) {
    return pagesIn(this.reportTask.reasons, { type });
  }

  async addReport(report: Report): Promise<void> {
    await this.reportTask.addReport(report);
  }
}
