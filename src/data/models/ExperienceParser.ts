import { Experience } from './Experience';
import { FeedParser } from './FeedParser';
import { FishingSpotParser } from './FishingSpotParser';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { ReviewParser } from './ReviewParser';
import { UserParser } from './UserParser';

const model = new ModelParser();

const readExperience = recordReader(Experience, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  feed: new FeedParser().parseFeed,
  fishingSpot: new FishingSpotParser().parseFishingSpot,
  user: new UserParser().parseUser,
  review: new ReviewParser().parseReview,
  type: model.parseKind(Experience.Type),
});

export class ExperienceParser {
  readonly parseExperience = readExperience;
}
