import { startOfText } from './startOfText';

test.each([
  ['Snagov', 3, 'Sna'],
  ['Crap 🎣', 6, 'Crap '],
  ['Bine 👍🏽', 7, 'Bine '],
  ['Noi 👨‍👩‍👧', 9, 'Noi '],
  ['Timis\u0326oara', 5, 'Timi'],
  ['Mic', 10, 'Mic'],
])('cuts "%s" after at most %d characters', (text, count, start) => {
  expect(startOfText(text, count)).toBe(start);
});
