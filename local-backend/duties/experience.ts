import { Experience } from '@/data/models/Experience';
import type { Fields, Records, Write } from '../database/records';
import { derivedId } from '../derivedId';
import { idAt, pick } from '../fields';
import { type Occasion, whenChanged } from './Duty';
import { keepEntry } from './lists';
import { personOf } from './people';

type Award = keyof typeof Experience.Points;

/** Each catch, post, spot and review earns its author points, for as long as it exists. */
const rewardCatch = whenChanged('catches/{item}', (occasion, records) =>
  keepAwardOfAuthor(records, occasion, 'addCatch', (item) => ({
    feed: pick(item, ['uuid', 'type']),
  })),
);

const rewardPost = whenChanged('user_posts/{item}', (occasion, records) =>
  keepAwardOfAuthor(records, occasion, 'addPost', (item) => ({
    feed: pick(item, ['uuid', 'type']),
  })),
);

const rewardFishingSpot = whenChanged('fishing_spots/{spot}', (occasion, records) =>
  keepAwardOfAuthor(records, occasion, 'addFishingSpot', (spot) => ({
    fishingSpot: pick(spot, ['uuid']),
  })),
);

const rewardReview = whenChanged('reviews/{review}', (occasion, records) =>
  keepAwardOfAuthor(records, occasion, 'addReview', (review) => ({
    review: pick(review, ['uuid', 'fishingWater', 'fishingSpot']),
  })),
);

/** An invitation was worth it even if the invited person leaves again. */
const rewardInvitation = whenChanged('users/{user}', (occasion, records) => {
  const { path, user, now, isNew, at } = occasion;
  const referrer = idAt(now, 'referrerId');
  if (!isNew || !referrer || referrer === user || !records.get(`users/${referrer}`)) return [];
  return keepAward(records, referrer, 'inviteUser', path, { user: personOf(records, user) }, at);
});

export const experienceDuties = [
  rewardCatch,
  rewardPost,
  rewardFishingSpot,
  rewardReview,
  rewardInvitation,
];

function keepAwardOfAuthor(
  records: Records,
  { path, before, now, at }: Occasion,
  kind: Award,
  about: (source: Fields) => Fields,
): Write[] {
  const author = idAt(now ?? before, 'user.uuid');
  return author ? keepAward(records, author, kind, path, now && about(now), at) : [];
}

/** The entry in the history and the points go together; without `about` both are taken back. */
function keepAward(
  records: Records,
  user: string,
  kind: Award,
  source: string,
  about: Fields | null,
  at: Date,
): Write[] {
  const id = derivedId('experience', source);
  const list = `users/${user}/experiences`;
  if ((records.get(`${list}/${id}`) !== null) === (about !== null)) return [];
  const points = {
    document: `users/${user}`,
    field: 'experience.pointCount',
    amount: () => Experience.Points[kind],
  };
  const type = Experience.Type[kind];
  const entry = about && { uuid: id, createdAt: at, updatedAt: at, type, ...about };
  return [
    ...keepEntry(records, { path: list, counts: [points] }, id, entry),
    { update: `users/${user}`, changes: { 'experience.updatedAt': at } },
  ];
}
