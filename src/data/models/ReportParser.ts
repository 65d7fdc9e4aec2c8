import { ModelParser } from './ModelParser';
import { parseList, recordReader } from './readers';
import { Report } from './Report';
import { UserParser } from './UserParser';

const model = new ModelParser();

const readReason = recordReader(Report.Reason, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  type: model.parseKind(Report.Reason.Type),
  title: model.parseString,
  subtitle: model.parseString,
});

const readReasons = (list: unknown) => parseList(list, readReason);

const readReport = recordReader(Report, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  text: model.parseString,
  user: new UserParser().parseUser,
  entityUuid: model.parseString,
  entityType: model.parseKind(Report.Reason.Type),
  reasons: readReasons,
  isResolved: model.parseBoolean,
});

export class ReportParser {
  readonly parseReport = readReport;
  readonly parseReportReason = readReason;
}
