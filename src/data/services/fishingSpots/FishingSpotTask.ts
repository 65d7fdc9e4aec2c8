import { FishingSpotService } from './FishingSpotService';

/** Fishing spots: single ones, and those of a user or of a water. */
export class FishingSpotTask extends FishingSpotService {}
