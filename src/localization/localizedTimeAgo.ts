import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import { isValid } from 'date-fns/isValid';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { LocalizationManager } from '@/localization/LocalizationManager';

/** "Acum 5 minute". A date that lies ahead comes from a clock that is fast, and is now. */
export function localizedTimeAgo(date: Date | null | undefined): string | undefined {
  if (!date || !isValid(date)) return undefined;
  const { nowTime, pastTime } = ApplicationLocalization.instance;
  if (differenceInSeconds(new Date(), date) < 60) return nowTime;
  const locale = LocalizationManager.instance.locale();
  const distance = formatDistanceToNowStrict(date, { locale, roundingMethod: 'floor' });
  // On the day the clocks go back, 24 hours are not yet a day.
  return pastTime(inWords(distance === '0 zile' ? '1 zi' : distance));
}

const FEMININE_UNITS = ['oră', 'zi', 'lună'];

/** Romanian says "o oră" and "un minut", "19 minute", but "20 de minute" and "101 zile". */
function inWords(distance: string): string {
  const [count, unit = ''] = distance.split(' ');
  if (count === '1') return `${FEMININE_UNITS.includes(unit) ? 'o' : 'un'} ${unit}`;
  const remainder = parseInt(distance, 10) % 100;
  return remainder === 0 || remainder >= 20 ? distance.replace(' ', ' de ') : distance;
}
