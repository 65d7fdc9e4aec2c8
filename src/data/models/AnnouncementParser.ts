import { Announcement } from './Announcement';
import { parseDate, parseKind, parseNumber, parseString, recordParser } from './ModelParser';

export const parseAnnouncement = recordParser(Announcement, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  title: parseString,
  subtitle: parseString,
  url: parseString,
  type: parseKind(Announcement.Type),
  index: parseNumber,
  latestAppVersion: parseString,
  latestAppBuild: parseString,
});
