import { FeedService } from './FeedService';

/** The feed of everybody, and that of whom a user follows. */
export class FeedTask extends FeedService {}
