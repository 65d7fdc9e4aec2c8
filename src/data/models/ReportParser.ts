import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { Report } from './Report';

const model = new ModelParser();

const readReason = recordReader(Report.Reason, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  type: model.parseKind(Report.Reason.Type),
  title: model.parseString,
  subtitle: model.parseString,
});

export class ReportParser {
  readonly parseReportReason = readReason;
}
