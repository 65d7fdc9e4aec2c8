import { copyFields } from '@/core/helpers/copyFields';
import type { Bounds } from './Bounds';
import type { Image } from './Image';
import type { Location } from './Location';
import { Report } from './Report';
import type { Review } from './Review';
import type { Schedule } from './Schedule';
import type { Species } from './Species';
import type { User } from './User';

/** A lake or river. */
export class FishingWater {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  name?: string;
  description?: string;
  type?: FishingWater.Type;
  bounds?: Bounds;
  center?: Location;
  followerCount = 0;
  catchCount = 0;
  fishingSpotCount = 0;
  postCount = 0;
  rating = 0;
  reviewCount = 0;
  isPrivate = false;
  images: Image[] = [];
  searchWords: string[] = [];
  owner?: User;
  species: Species[] = [];
  schedule?: Schedule;
  lastReview?: Review;
  /** The outline; only waters from the shipped map data have it. */
  geoJSON?: string;
  /** Uuids separated by commas; only waters from the shipped map data have them. */
  countyIds?: string;
  /** As the shipped map data has it. Its document may know a newer one. */
  nameOnMap?: string;

  /** What a report about the water says it is. */
  static reportEntityType({ isPrivate }: FishingWater): Report.Reason.Type {
    const { privateFishingWater, publicFishingWater } = Report.Reason.Type;
    return isPrivate ? privateFishingWater : publicFishingWater;
  }

  /** Keeps what only the shipped map data knows. */
  static update(target: FishingWater, source: FishingWater): void {
    const { uuid, type, searchWords, geoJSON, countyIds, nameOnMap } = target;
    copyFields(target, source, { uuid, type, searchWords, geoJSON, countyIds, nameOnMap });
  }
}

export namespace FishingWater {
  export enum Type {
    naturalLake = 'natural_lake',
    reservoirLake = 'reservoir_lake',
    transitionalLake = 'transitional_lake',
    coastalLake = 'coastal_lake',
    river = 'river',
  }
}
