import { OperationError } from '@/core/OperationError';
import { Feed } from '@/data/models/Feed';
import { parsePost } from '@/data/models/PostParser';
import { deleteDocument } from '@/platform/cloud/documents';
import type { Stop } from '@/platform/stop.types';
import { BaseService } from '../shared/BaseService';
import type { Callbacks } from '../shared/Callbacks';
import { Collection } from '../shared/Collection';
import type { Edit } from '../shared/entries';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { ObservedDocument } from '../shared/ObservedDocument';
import { addDocument, changeDocument, fetchDocument } from '../shared/singleDocuments';
import { changedFields, type NewPostEntries, postDocument } from './postDocuments';

/** Posts of users and of waters are kept apart. */
export interface PostReference {
  id: string;
  type: Feed.Type | undefined;
}

/** Writes posts to lists of all, from which the backend copies them to users and waters. */
export class PostService extends BaseService {
  protected readonly name = 'PostService';

  private readonly observedPost = new ObservedDocument(this, 'observePostUpdates', parsePost, () =>
    memoryStub(Feed),
  );
  readonly waterPosts = new LiveList(this, 'FishingWaterPosts', parsePost, postsOfWater);
  readonly userPosts = new LiveList(this, 'UserPosts', parsePost, postsOfUser);

  // A single post

  fetchPost(post: PostReference): Promise<Feed> {
    return this.ask('fetchPost', memoryStub(Feed), async () =>
      fetchDocument(postPath(post), parsePost),
    );
  }

  addPost(feed: Feed): Promise<Feed> {
    return this.ask('addPost', memoryStub(Feed), async () => {
      const collection = postCollection(feed.type);
      if (!feed.uuid) throw OperationError.objectNoId;
      await addDocument(`${collection}/${feed.uuid}`, postDocument(feed));
      return feed;
    });
  }

  updatePost(post: PostReference, edit: Edit<NewPostEntries>): Promise<void> {
    return this.ask('updatePost', undefined, async () =>
      changeDocument(postPath(post), parsePost, (stored) => changedFields(edit(stored))),
    );
  }

  deletePost(post: PostReference): Promise<void> {
    return this.ask('deletePost', undefined, async () => deleteDocument(postPath(post)));
  }

  observePostUpdates(id: string, type: Feed.Type | undefined, callbacks: Callbacks<Feed>): Stop {
    const collection = POST_COLLECTIONS.get(type);
    if (!collection && !this.isInvalidEnvironment()) {
      callbacks.failure(OperationError.objectNoCollection);
      return () => {};
    }
    return this.observedPost.observe(`${collection}/${id}`, callbacks);
  }
}

const POST_COLLECTIONS = new Map<Feed.Type | undefined, Collection>([
  [Feed.Type.userPost, Collection.userPosts],
  [Feed.Type.fishingWaterPost, Collection.fishingWaterPosts],
]);

function postCollection(type: Feed.Type | undefined): Collection {
  const collection = POST_COLLECTIONS.get(type);
  if (!collection) throw OperationError.objectNoCollection;
  return collection;
}

function postPath({ id, type }: PostReference): string {
  return `${postCollection(type)}/${id}`;
}

function postsOfWater({ fishingWaterId }: { fishingWaterId: string }) {
  return {
    collection: `${Collection.fishingWaters}/${fishingWaterId}/${Collection.fishingWaterPosts}`,
  };
}

function postsOfUser({ userId }: { userId: string }) {
  return { collection: `${Collection.users}/${userId}/${Collection.userPosts}` };
}
