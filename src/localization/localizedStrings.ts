import english from './en.json';
import romanian from './ro.json';

/** A new text stands in both tables. (`string &` lets error messages name this type.) */
export type TextKey = string & keyof typeof romanian;
export type Language = 'ro' | 'en';

const tables: Record<Language, Readonly<Record<TextKey, string>>> = { ro: romanian, en: english };

const selected: Record<TextKey, string> = { ...tables.ro };

/** The texts of the selected language by their key. */
export const localizedStrings: Readonly<Record<TextKey, string>> = selected;

export function selectLanguage(language: Language) {
  Object.assign(selected, tables[language]);
}

/** Fills "{0}", "{1}" … in one pass, so that a value holding "{1}" stays as it is. */
export function formatString(text: string, ...values: (string | number)[]): string {
  return text.replace(/\{(\d+)\}/g, (placeholder, position) =>
    String(values[Number(position)] ?? placeholder),
  );
}
