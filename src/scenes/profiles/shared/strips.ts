import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Lifetime } from '@/core/Lifetime';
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

export function newStrips(userId: string, onChange: () => void, lifetime: Lifetime) {
  const page = { limit: ApplicationLimits.PaginationLimit.userProfileFeeds, date: new Date() };
  const owner = { listDidChange: onChange, listDidUpdateItems: onChange };
  const strip = <Item extends HeldList.Item>(source: ListSource<Item>) =>
    new HeldList(source, owner, page, lifetime);
  return {
    personalRecords: strip(userCatches({ userId, showPersonalRecords: true })),
    catches: strip(userCatches({ userId })),
    userPosts: strip(userPosts(userId)),
    fishingSpots: strip(userSpots(userId)),
  };
}
