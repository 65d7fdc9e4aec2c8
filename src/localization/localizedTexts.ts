import { formatString, localizedStrings, type TextKey } from './localizedStrings';

// Accepts a function with values of any kind.
type TextFunction = (...values: never[]) => string;

type Texts<Table> = {
  readonly [Name in keyof Table]: Table[Name] extends TextFunction ? Table[Name] : string;
};

/**
 * A screen's texts under names of their own. A key becomes a property that is looked up at every
 * reading; a text with values is a function, made by `withValues`.
 */
export function localizedTexts<const Table extends Record<string, TextKey | TextFunction>>(
  table: Table,
): Texts<Table>;
export function localizedTexts(table: Record<string, TextKey | TextFunction>) {
  const texts = {};
  for (const [name, text] of Object.entries(table)) {
    const get = typeof text === 'function' ? () => text : () => localizedStrings[text];
    Object.defineProperty(texts, name, { get, enumerable: true });
  }
  return texts;
}

/** `withValues<[weight: string, unit: string]>('Weight.text')` */
export function withValues<Values extends (string | number)[]>(key: TextKey) {
  return (...values: Values) => formatString(localizedStrings[key], ...values);
}
