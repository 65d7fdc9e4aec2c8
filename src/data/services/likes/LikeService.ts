import { OperationError } from '@/core/OperationError';
import { parseLike } from '@/data/models/LikeParser';
import { callBackend } from '../shared/callBackend';
import { CloudService } from '../shared/CloudService';
import { Collection } from '../shared/Collection';
import { feedDocument, timestamp, userDocument } from '../shared/documentMaps';
import { feedList } from '../shared/feedList';
import { LiveList } from '../shared/LiveList';
import type { LikeTaskModels } from './LikeTaskModels';

export class LikeService extends CloudService {
  protected readonly name = 'LikeService';

  private readonly likes = new LiveList(this, 'Likes', parseLike, feedList(Collection.likes));

  readonly fetchLikes = this.likes.fetchPage;
  readonly resetFetchLikes = this.likes.reset;
  readonly observeLikesUpdates = this.likes.observe;
  readonly stopObserveLikesUpdates = this.likes.stop;

  addLike({ like }: LikeTaskModels.AddLike.Request): Promise<void> {
    return this.ask('addLike', undefined, async () => {
      if (!like.uuid) throw OperationError.objectNoId;
      await callBackend('callableCreateLike', {
        uuid: like.uuid,
        createdAt: timestamp(like.createdAt),
        updatedAt: timestamp(like.updatedAt),
        user: userDocument(like.user),
        feed: feedDocument(like.feed),
      });
    });
  }

  deleteLike({ feedId, user }: LikeTaskModels.DeleteLike.Request): Promise<void> {
    return this.ask('deleteLike', undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await callBackend('callableDeleteLike', {
        user: { uuid: user.uuid },
        feed: { uuid: feedId },
      });
    });
  }
}
