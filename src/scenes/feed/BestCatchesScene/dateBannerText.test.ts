import { formatMonthlyDate, formatWeeklyDate } from './dateBannerText';

test.each([
  ['2024-06-05T12:00', '03 - 09 iunie 2024', 'iunie 2024'],
  ['2024-06-30T23:59', '24 - 30 iunie 2024', 'iunie 2024'],
  ['2024-06-03T00:00', '03 - 09 iunie 2024', 'iunie 2024'],
  ['2024-05-29T12:00', '27 mai - 02 iunie 2024', 'mai 2024'],
  ['2025-01-01T12:00', '30 decembrie 2024 - 05 ianuarie 2025', 'ianuarie 2025'],
])('%s is in the week %s and in %s', (date, week, month) => {
  expect([formatWeeklyDate(new Date(date)), formatMonthlyDate(new Date(date))]).toEqual([
    week,
    month,
  ]);
});
