import { PostService } from './PostService';

/** Posts: single ones, and those of a user or of a water. */
export class PostTask extends PostService {}
