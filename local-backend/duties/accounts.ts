import type { Fields, Found, Records, Write } from '../database/records';
import { mapAt } from '../fields';
import { type Effect, whenChanged } from './Duty';
import { FEED_COLLECTIONS } from './feeds';
import { removeLike } from './likes';
import { looksSame, shownPerson } from './people';
import { keepSearchWords } from './searchWords';

type Mention = [collection: string, field: string];

const WORKS = [...FEED_COLLECTIONS, 'fishing_spots'];

/** What stays when its author leaves, without a name. */
const SAYINGS: Mention[] = [
  ['comments', 'user'],
  ['reviews', 'user'],
  ['notifications', 'sender'],
  ['experiences', 'user'],
  ['fishing_waters', 'owner'],
];

const foldNames = whenChanged('users/{user}', ({ path, now }) =>
  keepSearchWords(path, now, ['firstName', 'lastName', 'username']),
);

/** A new name, picture or level shows everywhere. Who blocked somebody keeps the name as it was. */
const renameEverywhere = whenChanged('users/{user}', ({ user, before, after, now }, records) => {
  if (!before || !after || !now || looksSame(before, after)) return [];
  const works = WORKS.map((collection): Mention => [collection, 'user']);
  const changes = shownPerson(now);
  return [
    ...mention(records, user, [...works, ['likes', 'user'], ...SAYINGS], changes),
    ...relationsOf(records, user, ['following', 'followers'])
      .filter(({ fields }) => !looksSame(fields, now))
      .map(({ path }) => ({ update: path, changes })),
  ];
});

/** What somebody wrote, liked and followed goes with them. */
const clearAccount = whenChanged('users/{user}', ({ user, now }, records): Effect[] => {
  if (now) return [];
  const where: [string, string][] = [['user.uuid', user]];
  const works = WORKS.flatMap((collection) => records.list(collection, { where }));
  const likes = records.listGroup('likes', { where });
  const lists = ['notifications', 'experiences', 'blocked_users', 'following_feeds', 'followers'];
  const own = lists.flatMap((list) => records.list(`users/${user}/${list}`));
  const relations = relationsOf(records, user, ['followers', 'blocked_users']);
  return [
    ...mention(records, user, SAYINGS, null),
    ...likes.flatMap(({ path }) => removeLike(records, path.split('/likes/')[0] ?? '', user)),
    ...[...works, ...own, ...relations].map(({ path }) => ({ delete: path })),
    { removeFiles: `users/${user}/` },
  ];
});

export const accountDuties = [foldNames, renameEverywhere, clearAccount];

function mention(
  records: Records,
  user: string,
  mentions: Mention[],
  person: Fields | null,
): Write[] {
  return mentions.flatMap(([collection, field]) =>
    records
      .listGroup(collection, { where: [[`${field}.uuid`, user]] })
      // Points come in several steps, each of which finds them all.
      .filter(({ fields }) => !person || !looksSame(mapAt(fields, field) ?? {}, person))
      .map(({ path }): Write => ({ update: path, changes: { [field]: person } })),
  );
}

/** Documents in other people's lists that are about the person as a whole. */
function relationsOf(records: Records, user: string, lists: string[]): Found[] {
  return lists.flatMap((list) => records.listGroup(list, { where: [['uuid', user]] }));
}
