import type { Feed } from './Feed';
import type { User } from './User';

export class Like {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  user?: User;
  /** The liked item, with its uuid and type only. */
  feed?: Feed;
}
