import { LikeService } from './LikeService';

export class LikeTask extends LikeService {}
