import { OperationError } from '@/core/OperationError';
import type { Like } from '@/data/models/Like';
import { parseLike } from '@/data/models/LikeParser';
import type { User } from '@/data/models/User';
import { BaseService } from '../shared/BaseService';
import { callBackend } from '../shared/callBackend';
import { Collection } from '../shared/Collection';
import { feedDocument, writtenFields } from '../shared/documentMaps';
import { feedList, feedPath } from '../shared/feedList';
import { LiveList } from '../shared/LiveList';
import { sendAbout } from '../shared/sendAbout';

export class LikeService extends BaseService {
  protected readonly name = 'LikeService';

  readonly likes = new LiveList(this, 'Likes', parseLike, feedList(Collection.likes));

  addLike(like: Like): Promise<void> {
    return this.ask('addLike', undefined, async () => {
      const { uuid, feed } = like;
      if (!uuid) throw OperationError.objectNoId;
      const payload = { ...writtenFields(like), feed: feedDocument(feed) };
      await sendAbout(feed && feedPath(feed), () => callBackend('callableCreateLike', payload));
    });
  }

  deleteLike({ feedId, user }: { feedId: string; user: User }): Promise<void> {
    return this.ask('deleteLike', undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await callBackend('callableDeleteLike', {
        user: { uuid: user.uuid },
        feed: { uuid: feedId },
      });
    });
  }
}
