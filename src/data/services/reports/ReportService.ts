import { isEmpty } from '@/core/helpers/equality';
import { OperationError } from '@/core/OperationError';
import { Report } from '@/data/models/Report';
import { parseReportReason } from '@/data/models/ReportParser';
import { setDocument } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { timestamp, writtenFields } from '../shared/documentMaps';
import { memoryStub } from '../shared/memoryStub';
import { OneShotList } from '../shared/OneShotList';

export class ReportService extends BaseService {
  protected readonly name = 'ReportService';

  readonly reasons = new OneShotList(
    this,
    'fetchReasons',
    parseReportReason,
    ({ type }: { type: Report.Reason.Type }) => ({
      collection: `${Collection.reportReasons}/${type}/${Collection.reasons}`,
      order: [{ field: 'index', direction: 'asc' }],
    }),
  );

  addReport(report: Report): Promise<Report> {
    return this.ask('addReport', memoryStub(Report), async () => {
      if (!report.uuid) throw OperationError.objectNoId;
      await setDocument(`${Collection.reports}/${report.uuid}`, reportDocument(report));
      return report;
    });
  }
}

function reportDocument(report: Report): DocumentFields {
  return {
    ...writtenFields(report),
    text: report.text ?? null,
    reasons: isEmpty(report.reasons) ? null : report.reasons.map(reasonDocument),
    entityType: report.entityType ?? null,
    entityUuid: report.entityUuid ?? null,
    isResolved: report.isResolved,
  };
}

function reasonDocument(reason: Report.Reason): DocumentFields {
  return {
    uuid: reason.uuid ?? null,
    createdAt: timestamp(reason.createdAt),
    updatedAt: timestamp(reason.updatedAt),
    type: reason.type ?? null,
    title: reason.title ?? null,
    subtitle: reason.subtitle ?? null,
  };
}
