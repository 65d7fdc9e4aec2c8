import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import { userCatches } from '@/scenes/shared/cards/catchSources';
import { userPosts } from '@/scenes/shared/cards/postSources';
import { HeldList } from '@/scenes/shared/list/HeldList';
import type { ListSource } from '@/scenes/shared/list/ListSource';
import { userSpots } from '@/scenes/shared/spots/spotSources';

/** What somebody has caught, written and found. Each kind is a live list of its own. */
export type Strips = ReturnType<typeof newStrips>;
export type StripName = keyof Strips;

/** From top to bottom. */
export const stripNames = [
  'personalRecords',
  'catches',
  'userPosts',
  'fishingSpots',
] as const satisfies StripName[];

export function newStrips(userId: string, onChange: () => void) {
  const page = { limit: ApplicationLimits.PaginationLimit.userProfileFeeds, date: new Date() };
  const strip = <Item extends HeldList.Item>(
    source: ListSource<Item>,
    updateItem: (item: Item, source: Item) => void,
  ) => {
    const owner = { updateItem, listDidChange: onChange, listDidUpdateItems: onChange };
    return new HeldList(source, owner, page);
  };
  return {
    personalRecords: strip(userCatches({ userId, showPersonalRecords: true }), Feed.updateFeed),
    catches: strip(userCatches({ userId }), Feed.updateFeed),
    userPosts: strip(userPosts(userId), Feed.updateFeed),
    fishingSpots: strip(userSpots(userId), FishingSpot.updateFishingSpot),
  };
}
