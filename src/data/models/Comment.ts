import type { Feed } from './Feed';
import type { User } from './User';

export class Comment {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  text?: string;
  user?: User;
  /** The commented item, with its uuid and type only. Written, never read back. */
  feed?: Feed;
}
