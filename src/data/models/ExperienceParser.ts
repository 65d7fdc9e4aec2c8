/*
 * Reads an award of points with the records it may refer to. parseFeed chooses between catch and
 * post, so an unknown kind leaves feed undefined.
 */
import { Experience } from './Experience';
import { parseFeed } from './FeedParser';
import { parseFishingSpot } from './FishingSpotParser';
import { parseDate, parseKind, parseString, recordParser } from './ModelParser';
import { parseReview } from './ReviewParser';
import { parseUser } from './UserParser';

export const parseExperience = recordParser(Experience, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  feed: parseFeed,
  fishingSpot: parseFishingSpot,
  user: parseUser,
  review: parseReview,
  type: parseKind(Experience.Type),
});
