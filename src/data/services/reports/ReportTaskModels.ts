import type { Report } from '@/data/models/Report';

export namespace ReportTaskModels {
  export namespace FetchReasons {
    export interface Request {
      limit: number;
      /** What is reported. */
      type: Report.Reason.Type;
    }
    export interface Response {
      reasons: Report.Reason[];
    }
  }

  export namespace AddReport {
    export interface Request {
      report: Report;
    }
    export interface Response {
      report: Report;
    }
  }
}
