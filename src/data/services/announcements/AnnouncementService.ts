import { Collection } from '@/core/schema/Collection';
import { CollectionField } from '@/core/schema/CollectionField';
import { Order } from '@/core/schema/Order';
import { AnnouncementParser } from '@/data/models/AnnouncementParser';
import { readQuery } from '@/platform/cloud/documents';
import { CloudService } from '../shared/CloudService';
import type { AnnouncementTaskModels } from './AnnouncementTaskModels';

const { parseAnnouncements } = new AnnouncementParser();

export class AnnouncementService extends CloudService {
  protected readonly name = 'AnnouncementService';

  /** Those for every platform and version. */
  fetchAnnouncements(): Promise<AnnouncementTaskModels.FetchAnnouncements.Response> {
    return this.ask('fetchAnnouncements', { announcements: [] }, async () => {
      const documents = await readQuery({
        collection: Collection.announcements,
        order: [new Order(CollectionField.index, 'asc')],
      });
      return { announcements: parseAnnouncements(documents.map(({ data }) => data)) };
    });
  }
}
