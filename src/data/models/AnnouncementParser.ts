/*
 * Reads raw announcements field by field; the type is checked against Announcement.Type, and the
 * index goes through the parser that falls back to zero.
 */
import { Announcement } from './Announcement';
import { parseDate, parseKind, parseNumberOrZero, parseString, recordParser } from './ModelParser';

export const parseAnnouncement = recordParser(Announcement, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  title: parseString,
  subtitle: parseString,
  url: parseString,
  type: parseKind(Announcement.Type),
  index: parseNumberOrZero,
  latestAppVersion: parseString,
  latestAppBuild: parseString,
});
