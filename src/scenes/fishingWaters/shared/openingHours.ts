import { Schedule } from '@/data/models/Schedule';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { colors, fonts } = ApplicationStyle;
const openStyle = textStyle(colors.green, fonts.semiBold, 15);
const closedStyle = textStyle(colors.secondaryLight, fonts.semiBold, 15);

/** When a water is open on one of the week's days, if at all. */
export function openingHours({ isNonstop }: Schedule, day: Schedule.Day): AttributedText {
  const { nonstopTitle, periodText, closedTitle } = ApplicationLocalization.instance;
  if (isNonstop) return new AttributedText(nonstopTitle, openStyle);
  if (!day.isAvailable) return new AttributedText(closedTitle, closedStyle);
  const { localizedTime } = Schedule.Day;
  const hours = periodText(localizedTime(day.startedAt) ?? '', localizedTime(day.endedAt) ?? '');
  return new AttributedText(hours, openStyle);
}
