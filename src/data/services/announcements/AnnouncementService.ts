/*
 * Fetches the announcements in ascending order of their `index` and turns each document into a
 * model with `parseAnnouncement`. The query has no filter, so choosing among the results is left
 * to the caller.
 */
import type { Announcement } from '@/data/models/Announcement';
import { parseAnnouncement } from '@/data/models/AnnouncementParser';
import type { DocumentQuery } from '@/platform/cloud/documents.types';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { readItems } from '../shared/readItems';

export class AnnouncementService extends BaseService {
  protected readonly name = 'AnnouncementService';

  /** Those for every platform and version. */
  fetchAnnouncements(): Promise<Announcement[]> {
    const query: DocumentQuery = {
      collection: Collection.announcements,
      order: [{ field: 'index', direction: 'asc' }],
    };
    // The read is passed as a function, so that `ask` receives it unstarted.
    return this.ask('fetchAnnouncements', [], () => readItems(query, parseAnnouncement));
  }
}
