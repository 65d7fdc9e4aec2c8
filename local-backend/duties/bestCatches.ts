import { addMonths, addWeeks, isSameISOWeek, isSameMonth } from 'date-fns';
import { Notification } from '@/data/models/Notification';
import type { Fields, Found } from '../database/records';
import { dateAt, idAt, numberAt } from '../fields';
import { type Effect, keepDocument, whenChanged } from './Duty';
import { notify } from './notify';

const PERIODS = [
  {
    chosen: 'catches_of_the_week',
    isSame: isSameISOWeek,
    next: (date: Date) => addWeeks(date, 1),
    type: Notification.Type.catchOfTheWeek,
  },
  {
    chosen: 'catches_of_the_month',
    isSame: isSameMonth,
    next: (date: Date) => addMonths(date, 1),
    type: Notification.Type.catchOfTheMonth,
  },
];

/**
 * The best catch of each week and month is the one with the most likes; the earlier, if equal.
 * When the week is over, no later like changes that, nor does a catch that is dated back.
 */
const chooseBestCatches = PERIODS.map(({ chosen, isSame }) =>
  whenChanged('catches/{item}', ({ item, before, now, at }, records) => {
    const moment = dateAt(now ?? before, 'createdAt');
    if (!moment) return [];
    const isRival = ({ fields }: Found) => isSame(dateAt(fields, 'createdAt') ?? 0, moment);
    const holder = records.list(chosen).find(isRival);
    const isOver = !isSame(moment, at);
    const likes = likesOf(now);
    const likesToBeat = likesOf(holder?.fields);
    if (holder?.id !== item && (likes <= likesToBeat || isOver)) return [];

    const mayLose = holder?.id === item && likes < likesToBeat && !(isOver && now);
    const best = mayLose
      ? mostLiked(records.list('catches').filter(isRival))
      : { id: item, fields: now };
    return [
      ...(holder && holder.id !== best?.id ? [{ delete: holder.path }] : []),
      ...(best ? keepDocument(records, `${chosen}/${best.id}`, best.fields) : []),
    ];
  }),
);

/** The winner hears of it with the first catch or like after the week has ended. */
const congratulate = PERIODS.map(({ chosen, isSame, next, type }) =>
  whenChanged('catches/{item}', ({ at }, records): Effect[] => {
    const winner = records
      .list(chosen)
      .find(({ fields }) => isSame(next(dateAt(fields, 'createdAt') ?? new Date(0)), at));
    const author = idAt(winner?.fields ?? null, 'user.uuid');
    if (!winner || !author) return [];
    const source = winner.path;
    return notify(records, [author], { type, source, sender: null, feed: winner.fields, at });
  }),
);

export const bestCatchDuties = [...chooseBestCatches, ...congratulate];

function likesOf(item: Fields | null | undefined): number {
  return numberAt(item ?? null, 'likeCount');
}

function mostLiked(catches: Found[]): Found | undefined {
  const timeOf = ({ fields }: Found) => dateAt(fields, 'createdAt')?.getTime() ?? 0;
  return catches
    .filter(({ fields }) => likesOf(fields) > 0)
    .sort((a, b) => likesOf(b.fields) - likesOf(a.fields) || timeOf(a) - timeOf(b))[0];
}
