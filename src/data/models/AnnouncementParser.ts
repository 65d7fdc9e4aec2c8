import { Announcement } from './Announcement';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';

const model = new ModelParser();

const readAnnouncement = recordReader(Announcement, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  title: model.parseString,
  subtitle: model.parseString,
  url: model.parseString,
  type: model.parseKind(Announcement.Type),
  index: model.parseNumber,
  latestAppVersion: model.parseString,
  latestAppBuild: model.parseString,
});

export class AnnouncementParser {
  readonly parseAnnouncement = readAnnouncement;
}
