import { OperationError } from '@/core/OperationError';
import { CallableMethod } from '@/core/schema/CallableMethod';
import { Collection } from '@/core/schema/Collection';
import type { Like } from '@/data/models/Like';
import { LikeParser } from '@/data/models/LikeParser';
import { callBackend } from '../shared/callBackend';
import { CloudService } from '../shared/CloudService';
import { feedDocument, timestamp, userDocument } from '../shared/documentMaps';
import { feedList } from '../shared/feedList';
import type { ListCallbacks } from '../shared/ListChanges';
import { LivePages } from '../shared/LivePages';
import { UpdatesListener } from '../shared/UpdatesListener';
import type { LikeTaskModels } from './LikeTaskModels';

const { parseLike } = new LikeParser();

export class LikeService extends CloudService {
  protected readonly name = 'LikeService';

  private readonly likes = new LivePages(this, 'fetchLikes', parseLike);
  private readonly newLikes = new UpdatesListener(this, 'observeLikesUpdates', parseLike);

  addLike({ like }: LikeTaskModels.AddLike.Request): Promise<void> {
    return this.ask('addLike', undefined, async () => {
      if (!like.uuid) throw OperationError.objectNoId;
      await callBackend(CallableMethod.callableCreateLike, {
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
      await callBackend(CallableMethod.callableDeleteLike, {
        user: { uuid: user.uuid },
        feed: { uuid: feedId },
      });
    });
  }

  fetchLikes(request: LikeTaskModels.FetchLikes.Request, callbacks: ListCallbacks<Like>): void {
    const { date, limit } = request;
    this.likes.fetchPage(
      { collection: feedList(Collection.likes, request), date, limit },
      callbacks,
    );
  }

  resetFetchLikes(): void {
    this.likes.reset();
  }

  observeLikesUpdates(
    request: LikeTaskModels.ObserveLikes.Request,
    callbacks: ListCallbacks<Like>,
  ): void {
    const { date } = request;
    this.newLikes.observe({ collection: feedList(Collection.likes, request), date }, callbacks);
  }

  stopObserveLikesUpdates(): void {
    this.newLikes.stop();
  }
}
