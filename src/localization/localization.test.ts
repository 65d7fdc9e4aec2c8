import { ApplicationLocalization } from './ApplicationLocalization';
import english from './en.json';
import { LocalizationManager } from './LocalizationManager';
import { formatString } from './localizedStrings';
import romanian from './ro.json';

const placeholders = (text: string) => (text.match(/\{.*?\}/g) ?? []).sort();

test('both languages have the same texts with the same placeholders', () => {
  const form = (table: Record<string, string>) =>
    Object.fromEntries(Object.entries(table).map(([key, text]) => [key, placeholders(text)]));
  expect(form(english)).toEqual(form(romanian));
});

test.each<[string, (string | number)[], string]>([
  ['{0} ({1}p)', ['Undița', 300], 'Undița (300p)'],
  ['{1}, {0}', ['{1}', '$&'], '$&, {1}'],
  ['Fără valori', [], 'Fără valori'],
])('%s is filled in one pass', (text, values, filled) => {
  expect(formatString(text, ...values)).toBe(filled);
});

test('texts and their readers follow the selected language', () => {
  const texts = ApplicationLocalization.instance;
  LocalizationManager.instance.setLanguage('en');
  expect(texts.okTitle).toBe(english['OK.title']);
  LocalizationManager.instance.setLanguage(LocalizationManager.instance.defaultLanguage);
  expect(texts.okTitle).toBe('Bine');
});

test('count phrases have a form for none, one and more', () => {
  const phrase = ApplicationLocalization.instance.catchDetailsCommentCount;
  expect([0, 1, 2, 1000].map(phrase)).toEqual([
    'Niciun comentariu',
    'Vezi un comentariu',
    'Vezi toate cele 2 comentarii',
    'Vezi toate cele 1000 comentarii',
  ]);
});
