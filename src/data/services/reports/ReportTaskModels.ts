import type { Report } from '@/data/models/Report';

export namespace ReportTaskModels {
  export namespace AddReport {
    export interface Request {
      report: Report;
    }
    export interface Response {
      report: Report;
    }
  }
}
