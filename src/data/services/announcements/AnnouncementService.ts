import { Collection } from '@/core/schema/Collection';
import { CollectionField } from '@/core/schema/CollectionField';
import { Order } from '@/core/schema/Order';
import { parseAnnouncement } from '@/data/models/AnnouncementParser';
import { CloudService } from '../shared/CloudService';
import { readItems } from '../shared/readItems';
import type { AnnouncementTaskModels } from './AnnouncementTaskModels';

export class AnnouncementService extends CloudService {
  protected readonly name = 'AnnouncementService';

  /** Those for every platform and version. */
  fetchAnnouncements(): Promise<AnnouncementTaskModels.FetchAnnouncements.Response> {
    const order = [new Order(CollectionField.index, 'asc')];
    return this.ask('fetchAnnouncements', { announcements: [] }, async () => ({
      announcements: await readItems(
        { collection: Collection.announcements, order },
        parseAnnouncement,
      ),
    }));
  }
}
