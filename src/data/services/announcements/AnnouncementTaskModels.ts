import type { Announcement } from '@/data/models/Announcement';

export namespace AnnouncementTaskModels {
  export namespace FetchAnnouncements {
    export interface Response {
      announcements: Announcement[];
    }
  }
}
