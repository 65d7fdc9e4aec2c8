import { CommentService } from './CommentService';

export class CommentTask extends CommentService {}
