import { ApplicationStyle } from './ApplicationStyle';
import { colorWithAlpha } from './colors';
import { ComponentsStyle } from './ComponentsStyle';

test('a colour with an alpha is written red, green, blue, alpha', () => {
  expect(colorWithAlpha(ApplicationStyle.colors.primaryDarker, 0.75)).toBe('#061C33BF');
  expect(colorWithAlpha(ApplicationStyle.colors.white, 0)).toBe('#FFFFFF00');
});

test('each call of a factory makes a record of its own', () => {
  const first = ComponentsStyle.instance.userCell();
  first.backgroundColor = ApplicationStyle.colors.black;
  expect(ComponentsStyle.instance.userCell().backgroundColor).toBe(ApplicationStyle.colors.white);
});
