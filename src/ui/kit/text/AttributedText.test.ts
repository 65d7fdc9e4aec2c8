import { AttributedText } from './AttributedText';

const plain = {};
const marked = { fontWeight: 'bold' } as const;

test.each<[string | undefined, string | undefined, string[]]>([
  [undefined, 'a', []],
  ['Crap', undefined, ['Crap']],
  ['Crap', '', ['Crap']],
  ['Crap', 'crap', ['Crap']],
  ['Crap', 'Crap', ['', '*Crap', '']],
  ['Crap comun', 'Cr', ['', '*Cr', 'ap comun']],
  ['barbun, barbar', 'bar', ['', '*bar', 'bun, ', '*bar', '', '*bar', '']],
  ['aaa', 'aa', ['', '*aa', 'a']],
  ['(1.5)', '.', ['(1', '*.', '5)']],
])('in %s, %s is highlighted', (text, searchText, pieces) => {
  const found = AttributedText.highlightedText(text, plain, searchText, marked);
  expect(found.map((piece) => (piece.style === marked ? '*' : '') + piece.text)).toEqual(pieces);
});
