import { endOfISOWeek } from 'date-fns/endOfISOWeek';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { formatDate } from '@/localization/formatDate';

/** "03 - 09 iunie 2024": what both days have in common is said once. */
export function formatWeeklyDate(date: Date): string {
  const [monday, sunday] = [startOfISOWeek(date), endOfISOWeek(date)];
  return `${formatDate(monday, patternBefore(monday, sunday))} - ${formatDate(sunday, 'dd MMMM yyyy')}`;
}

function patternBefore(monday: Date, sunday: Date): string {
  if (isSameMonth(monday, sunday)) return 'dd';
  return isSameYear(monday, sunday) ? 'dd MMMM' : 'dd MMMM yyyy';
}

/** "iunie 2024" */
export function formatMonthlyDate(date: Date): string | undefined {
  return formatDate(date, 'MMMM yyyy');
}
