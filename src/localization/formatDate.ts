import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { LocalizationManager } from '@/localization/LocalizationManager';

export function formatDate(date: Date | null | undefined, pattern: string): string | undefined {
  if (!date || !isValid(date)) return undefined;
  return format(date, pattern, { locale: LocalizationManager.instance.locale() });
}
