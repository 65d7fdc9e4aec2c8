/*
 * Turns documents into the reasons for a report; an unknown kind leaves `type` undefined.
 */
import { parseDate, parseKind, parseString, recordParser } from './ModelParser';
import { Report } from './Report';

export const parseReportReason = recordParser(Report.Reason, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  type: parseKind(Report.Reason.Type),
  title: parseString,
  subtitle: parseString,
});
