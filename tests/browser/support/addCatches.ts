import { subMinutes } from 'date-fns';
import { personOf } from '../../../local-backend/duties/people';
import type { Water } from '../../../local-backend/sample-world/places';
import type { Fields } from '../../../local-backend/database/records';
import type { Server } from '../../../local-backend/server';

/** Ana's, in the middle of that water. */
export async function addCatches(
  { services, settle }: Server,
  { id, center }: Water,
  catches: { uuid: string; minutesAgo: number; isLocationVisible?: boolean }[],
) {
  const { records } = services;
  const shared: Fields = {
    ...{ type: 'catch', isLocationVisible: true, likeCount: 0, commentCount: 0 },
    ...{ location: center, user: personOf(records, 'ana') },
    fishingWater: records.get(`fishing_waters/${id}`),
  };
  records.commit(
    catches.map(({ uuid, minutesAgo, ...its }) => ({
      set: `catches/${uuid}`,
      fields: { ...shared, uuid, createdAt: subMinutes(new Date(), minutesAgo), ...its },
    })),
  );
  await settle();
}

/** So many that the last one, "older 24", comes with a later page. */
export const olderCatches = Array.from({ length: 25 }, (_, index) => ({
  uuid: `older ${index}`,
  minutesAgo: 30_000_000 + index,
}));
