import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Fields } from '../database/records';
import { textAt } from '../fields';

/** Cards show names as a whole. Those of people may come from a social account. */
export const LONGEST_NAME = {
  person: 100,
  place: ApplicationLimits.CharacterCount.FishingSpot.name,
};

/** What was longer before may stay as it is. */
export function areShort(
  names: string[],
  maximum: number,
  before: Fields | null,
  after: Fields,
): boolean {
  return names.every((name) => {
    const text = textAt(after, name) ?? '';
    return text.length <= maximum || text === textAt(before, name);
  });
}
