import { isSameISOWeek, isSameMonth } from 'date-fns';
import type { Fields, Found } from '../database/records';
import { dateAt, numberAt } from '../fields';
import { keepDocument, whenChanged } from './Duty';

const PERIODS = [
  { chosen: 'catches_of_the_week', isSamePeriod: isSameISOWeek },
  { chosen: 'catches_of_the_month', isSamePeriod: isSameMonth },
];

/** The best catch of each week and month is the one with the most likes; the earlier, if equal. */
export const bestCatchDuties = PERIODS.map(({ chosen, isSamePeriod }) =>
  whenChanged('catches/{item}', ({ item, before, now }, records) => {
    const moment = dateAt(now ?? before, 'createdAt');
    const isRival = ({ fields }: Found) => {
      const createdAt = dateAt(fields, 'createdAt');
      return createdAt !== null && moment !== null && isSamePeriod(createdAt, moment);
    };
    const holder = records.list(chosen).find(isRival);
    const likes = likesOf(now);
    const likesToBeat = likesOf(holder?.fields);
    if (holder?.id !== item && likes <= likesToBeat) return [];

    const hasFallen = holder?.id === item && likes < likesToBeat;
    const best = hasFallen
      ? mostLiked(records.list('catches').filter(isRival))
      : { id: item, fields: now };
    return [
      ...(holder && holder.id !== best?.id ? [{ delete: holder.path }] : []),
      ...(best ? keepDocument(records, `${chosen}/${best.id}`, best.fields) : []),
    ];
  }),
);

function likesOf(item: Fields | null | undefined): number {
  return numberAt(item ?? null, 'likeCount');
}

function mostLiked(catches: Found[]): Found | undefined {
  const timeOf = ({ fields }: Found) => dateAt(fields, 'createdAt')?.getTime() ?? 0;
  return catches
    .filter(({ fields }) => likesOf(fields) > 0)
    .sort((a, b) => likesOf(b.fields) - likesOf(a.fields) || timeOf(a) - timeOf(b))[0];
}
