/*
 * Reads a marked place together with its water, author and last review, each through the parser of
 * its own model. The rating and the review count fall back to zero, as in a new FishingSpot.
 */
import { FishingSpot } from './FishingSpot';
import { parseFishingWater } from './FishingWaterParser';
import {
  parseBoolean,
  parseDate,
  parseImages,
  parseLocation,
  parseNumberOrZero,
  parseString,
  recordParser,
} from './ModelParser';
import { parseReview } from './ReviewParser';
import { parseUser } from './UserParser';

export const parseFishingSpot = recordParser(FishingSpot, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  name: parseString,
  description: parseString,
  fishingWater: parseFishingWater,
  user: parseUser,
  location: parseLocation,
  isLocationVisible: parseBoolean,
  images: parseImages,
  rating: parseNumberOrZero,
  reviewCount: parseNumberOrZero,
  lastReview: parseReview,
});
