import { Feed } from '@/data/models/Feed';
import { Collection } from './Collection';

const COLLECTIONS = new Map<Feed.Type | undefined, Collection>([
  [Feed.Type.catch, Collection.catches],
  [Feed.Type.userPost, Collection.userPosts],
  [Feed.Type.fishingWaterPost, Collection.fishingWaterPosts],
]);

/** Where the catch or post itself stands. */
export function feedPath({ uuid, type }: Feed): string | undefined {
  const collection = COLLECTIONS.get(type);
  return collection && uuid && `${collection}/${uuid}`;
}

interface FeedReference {
  entityId: string;
  entityType: Feed.Type | undefined;
}

/** Where the likes or comments of a catch or post are; nowhere for any other type. */
export function feedList(list: Collection.likes | Collection.comments) {
  return ({ entityId, entityType }: FeedReference) => {
    const collection = COLLECTIONS.get(entityType);
    return { collection: collection && `${collection}/${entityId}/${list}` };
  };
}
