import { format, isValid } from 'date-fns';
import { LocalizationManager } from '@/localization/LocalizationManager';

export function formatDate(date: Date | null | undefined, pattern: string): string | undefined {
  if (!date || !isValid(date)) return undefined;
  return format(date, pattern, { locale: LocalizationManager.instance.locale() });
}
