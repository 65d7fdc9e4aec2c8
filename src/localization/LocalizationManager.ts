import type { Locale } from 'date-fns';
import { ro } from 'date-fns/locale/ro';
import { selectLanguage, type Language } from './localizedStrings';

export class LocalizationManager {
  static readonly instance = new LocalizationManager();

  readonly defaultLanguage: Language = 'ro';

  setLanguage(language: Language) {
    selectLanguage(language);
  }

  /** Dates are Romanian whatever language is selected. */
  locale(): Locale {
    return ro;
  }
}
