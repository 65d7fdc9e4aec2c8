import { parseAnnouncement } from '@/data/models/AnnouncementParser';
import { CloudService } from '../shared/CloudService';
import { Collection } from '../shared/Collection';
import { readItems } from '../shared/readItems';
import type { AnnouncementTaskModels } from './AnnouncementTaskModels';

export class AnnouncementService extends CloudService {
  protected readonly name = 'AnnouncementService';

  /** Those for every platform and version. */
  fetchAnnouncements(): Promise<AnnouncementTaskModels.FetchAnnouncements.Response> {
    return this.ask('fetchAnnouncements', { announcements: [] }, async () => ({
      announcements: await readItems(
        { collection: Collection.announcements, order: [{ field: 'index', direction: 'asc' }] },
        parseAnnouncement,
      ),
    }));
  }
}
