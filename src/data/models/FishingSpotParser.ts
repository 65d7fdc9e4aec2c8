import { FishingSpot } from './FishingSpot';
import { FishingWaterParser } from './FishingWaterParser';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { ReviewParser } from './ReviewParser';
import { UserParser } from './UserParser';

const model = new ModelParser();
const { parseFishingWater } = new FishingWaterParser();
const { parseReview } = new ReviewParser();

const readFishingSpot = recordReader(FishingSpot, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  name: model.parseString,
  description: model.parseString,
  fishingWater: parseFishingWater,
  user: new UserParser().parseUser,
  location: model.parseLocation,
  isLocationVisible: model.parseBoolean,
  images: model.parseImages,
  rating: model.parseNumber,
  reviewCount: model.parseNumber,
  lastReview: parseReview,
});

export class FishingSpotParser {
  readonly parseFishingSpot = readFishingSpot;
}
