import { FishingSpot } from './FishingSpot';
import { FishingWater } from './FishingWater';
import {
  parseBoolean,
  parseDate,
  parseImages,
  parseNumberOrZero,
  parseString,
  partParser,
  recordParser,
} from './ModelParser';
import { Review } from './Review';
import { parseUser } from './UserParser';

// A review only refers to what it is about, so that waters and spots can hold their last review.
const parseFishingSpot = partParser(FishingSpot, { uuid: parseString });
const parseFishingWater = partParser(FishingWater, {
  uuid: parseString,
  isPrivate: parseBoolean,
});

export const parseReview = recordParser(Review, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  text: parseString,
  user: parseUser,
  rating: parseNumberOrZero,
  images: parseImages,
  fishingSpot: parseFishingSpot,
  fishingWater: parseFishingWater,
});
