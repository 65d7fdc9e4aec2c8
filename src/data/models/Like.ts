import { copyFields } from '@/core/helpers/copyFields';
import type { Feed } from './Feed';
import type { User } from './User';

export class Like {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  user?: User;
  /** The liked item, with its uuid and type only. */
  feed?: Feed;

  static updateLike(target: Like, source: Like): void {
    copyFields(target, source, { uuid: target.uuid });
  }
}
