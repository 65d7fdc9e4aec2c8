import { ReviewService } from './ReviewService';

export class ReviewTask extends ReviewService {}
