import { formatDate } from '@/localization/formatDate';
import type { Comment } from './Comment';
import type { FishingWater } from './FishingWater';
import type { Image } from './Image';
import type { Location } from './Location';
import { Report } from './Report';
import type { Species } from './Species';
import type { User } from './User';

/** A catch or a post; posts leave the fields of the fish at their defaults. */
export class Feed {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  capturedAt?: Date;
  description?: string;
  fishingWater?: FishingWater;
  user?: User;
  location?: Location;
  /** Whether others than the author may see the location. */
  isLocationVisible = false;
  images: Image[] = [];
  species: Species[] = [];
  likeCount = 0;
  commentCount = 0;
  lastComment?: Comment;
  type?: Feed.Type;
  isPersonalRecord = false;
  /** In kilograms. */
  weight?: number;
  /** In centimetres. */
  length?: number;

  /** What a report about the item says it is. */
  static reportEntityType(feed: Feed | undefined): Report.Reason.Type | undefined {
    switch (feed?.type) {
      case Feed.Type.catch:
        return Report.Reason.Type.catch;
      case Feed.Type.userPost:
        return Report.Reason.Type.userPost;
      case Feed.Type.fishingWaterPost:
        return Report.Reason.Type.fishingWaterPost;
      default:
        return undefined;
    }
  }

  static localizedCapturedAt(date: Date | null | undefined): string | undefined {
    return formatDate(date, 'dd MMM yyyy, HH:mm');
  }

  static localizedCapturedAtDate(date: Date | null | undefined): string | undefined {
    return formatDate(date, 'dd MMM yyyy');
  }

  static localizedCapturedAtTime(date: Date | null | undefined): string | undefined {
    return formatDate(date, 'HH:mm');
  }
}

export namespace Feed {
  export enum Type {
    userPost = 'user_post',
    fishingWaterPost = 'fishing_water_post',
    catch = 'catch',
  }
}
