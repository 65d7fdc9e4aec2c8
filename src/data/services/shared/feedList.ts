import { Collection } from '@/core/schema/Collection';
import { Feed } from '@/data/models/Feed';

const COLLECTIONS = new Map<string | undefined, Collection>([
  [Feed.Type.catch, Collection.catches],
  [Feed.Type.userPost, Collection.userPosts],
  [Feed.Type.fishingWaterPost, Collection.fishingWaterPosts],
]);

/** Where the likes or comments of a catch or post are; nowhere for any other type. */
export function feedList(
  list: Collection.likes | Collection.comments,
  { entityId, entityType }: { entityId: string; entityType: string | undefined },
): string | undefined {
  const collection = COLLECTIONS.get(entityType);
  return collection && `${collection}/${entityId}/${list}`;
}
