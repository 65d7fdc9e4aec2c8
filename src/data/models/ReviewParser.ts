import { FishingSpot } from './FishingSpot';
import { FishingWater } from './FishingWater';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { Review } from './Review';
import { UserParser } from './UserParser';

const model = new ModelParser();
const users = new UserParser();

// A review only refers to what it is about, so that waters and spots can hold their last review.
const readFishingSpot = recordReader(FishingSpot, { uuid: model.parseString });
const readFishingWater = recordReader(FishingWater, {
  uuid: model.parseString,
  isPrivate: model.parseBoolean,
});

const readReview = recordReader(Review, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  text: model.parseString,
  user: users.parseUser,
  rating: model.parseNumber,
  images: model.parseImages,
  fishingSpot: readFishingSpot,
  fishingWater: readFishingWater,
});

export class ReviewParser {
  readonly parseReview = readReview;
}
