/*
 * Builds the logo from a drawn mark and the app's name as outlines, so no font is needed to render
 * it. `mark` paints the sign on its own square from one of the colour sets, and `logo` sets it to
 * the left of the word in a drawing of 212 by 62. A colour set also steers the shape a little:
 * without `shine` the light is left out and the stick is shorter.
 */
import { colors } from '../../src/ui/kit/styles/colors';
import { drawing, type Drawing } from './drawing';

/** The colours of the float, of its stick and of the three ripples below it. */
export interface LogoColors {
  /**
   * Fills the part of the disc that stands above the water line.
   */
  float: string;
  /**
   * Painted before the float, which covers its lower end.
   */
  stick: string;
  /**
   * From the top ripple, 54 wide, over the middle one of 36 to the lowest of 18.
   */
  ripples: [string, string, string];
  /** The light on the float; left out where the logo has one colour. */
  shine?: string;
}

/**
 * The middle ripple and the shine are fixed values, so a change in the app's colour table reaches
 * the other parts but not these two.
 */
export const onWhite: LogoColors = {
  float: colors.secondaryLight,
  stick: colors.primary,
  ripples: [colors.primary, '#2f78b0', colors.primaryLight],
  shine: '#ffffff',
};

/**
 * Has no `shine`, as white light on a white float could not be seen; `mark` takes that as the sign
 * of a logo in one colour.
 */
export const allWhite: LogoColors = {
  float: colors.white,
  stick: colors.white,
  ripples: [colors.white, colors.white, colors.white],
};

/** A float on the water that is also the rising sun, on a square of 64. */
export function mark({ float, stick, ripples, shine }: LogoColors): string {
  // The round caps add 2.5 at each end, so the top ripple, drawn from 5 to 59, covers 2.5 to 61.5.
  const ripple = (path: string, color: string) =>
    `<path d="${path}" fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round"/>`;
  // The order is the stacking order. The float's top edge is at 34.5 - 21 = 13.5, and the stick
  // runs under it to 18.5 with a shine or 14.5 without. The clip path ends in the same wave as the
  // top ripple but 7.7 higher, which leaves a strip of about 5 between the float and that ripple's
  // stroke; change both curves together.
  return [
    `<clipPath id="above"><path d="M5-10V34.8c9-4.5 18-4.5 27 0s18 4.5 27 0V-10z"/></clipPath>`,
    `<rect x="29.6" y="2.5" width="4.8" height="${shine ? 16 : 12}" rx="2.4" fill="${stick}"/>`,
    `<circle cx="32" cy="34.5" r="21" fill="${float}" clip-path="url(#above)"/>`,
    shine
      ? `<path d="M18 29.5a15 15 0 0 1 8-9" fill="none" stroke="${shine}" stroke-opacity=".7" stroke-width="3.2" stroke-linecap="round"/>`
      : '',
    ripple('M5 42.5c9-4.5 18-4.5 27 0s18 4.5 27 0', ripples[0]),
    ripple('M14 51.5c6-3 12-3 18 0s12 3 18 0', ripples[1]),
    ripple('M23 60c3-1.5 6-1.5 9 0s6 1.5 9 0', ripples[2]),
  ].join('');
}

/** "Lumaro" in Manrope ExtraBold, as outlines, 100 high with the base line at 72. */
const WORDMARK =
  'M44.6 72L0 72L0 0L13.6 0L13.6 59.3L44.6 59.3L44.6 72ZM71 73.6L71 73.6Q64.7 73.6 60.6 71.5Q56.6 69.3 54.4 66Q52.2 62.7 51.3 59.1Q50.3 55.5 50.1 52.6Q49.9 49.6 49.9 48.3L49.9 48.3L49.9 18L63.7 18L63.7 43.5Q63.7 45.3 63.9 48.2Q64.1 51.1 65.2 54Q66.2 56.9 68.6 58.9Q71.0 60.8 75.3 60.8L75.3 60.8Q77.0 60.8 79.0 60.3Q81.0 59.7 82.8 58.1Q84.6 56.5 85.7 53.5Q86.8 50.4 86.8 45.4L86.8 45.4L94.6 49.1Q94.6 55.5 92 61.1Q89.4 66.7 84.2 70.2Q79.0 73.6 71 73.6ZM100.5 72L88.5 72L88.5 54.1L86.8 54.1L86.8 18L100.5 18L100.5 72ZM190.9 72L177.3 72L177.3 40.1Q177.3 34.8 174.8 31.8Q172.3 28.8 167.8 28.8L167.8 28.8Q164.9 28.8 162.8 30.1Q160.8 31.4 159.6 33.8Q158.4 36.2 158.4 39.3L158.4 39.3L152.7 35.5Q152.7 29.9 155.3 25.7Q157.9 21.4 162.4 19.1Q166.8 16.7 172.2 16.7L172.2 16.7Q181.4 16.7 186.2 22.2Q190.9 27.6 190.9 36.5L190.9 36.5L190.9 72ZM125.9 72L112.2 72L112.2 18L124.2 18L124.2 35.9L125.9 35.9L125.9 72ZM158.4 72L144.8 72L144.8 40.1Q144.8 34.8 142.3 31.8Q139.8 28.8 135.3 28.8L135.3 28.8Q131.1 28.8 128.5 31.7Q125.9 34.6 125.9 39.3L125.9 39.3L120.2 35.3Q120.2 30 122.8 25.8Q125.5 21.6 130.0 19.1Q134.4 16.7 140 16.7L140 16.7Q146.3 16.7 150.4 19.4Q154.5 22.1 156.4 26.6Q158.4 31.1 158.4 36.5L158.4 36.5L158.4 72ZM216.7 73.5L216.7 73.5Q210.9 73.5 206.9 71.3Q202.8 69.0 200.8 65.3Q198.7 61.6 198.7 57.1L198.7 57.1Q198.7 53.3 199.8 50.3Q201 47.1 203.6 44.8Q206.1 42.4 210.5 40.8L210.5 40.8Q213.5 39.7 217.6 38.9Q221.8 38 227.0 37.2Q232.3 36.4 238.6 35.5L238.6 35.5L233.7 38.2Q233.7 33.4 231.4 31.1Q229.1 28.9 223.7 28.9L223.7 28.9Q220.7 28.9 217.4 30.3Q214.2 31.8 212.9 35.5L212.9 35.5L200.6 31.6Q202.6 24.9 208.3 20.7Q213.9 16.5 223.7 16.5L223.7 16.5Q230.8 16.5 236.4 18.7Q241.9 20.9 244.8 26.3L244.8 26.3Q246.4 29.3 246.7 32.3Q247 35.3 247 39L247 39L247 72L235.1 72L235.1 60.9L236.8 63.2Q232.8 68.7 228.3 71.1Q223.7 73.5 216.7 73.5ZM219.6 62.8L219.6 62.8Q223.3 62.8 225.9 61.5Q228.5 60.1 230.0 58.5Q231.5 56.8 232.1 55.6L232.1 55.6Q233.1 53.4 233.3 50.5Q233.5 47.5 233.5 45.6L233.5 45.6L237.5 46.6Q231.4 47.6 227.7 48.3Q223.9 49.0 221.6 49.5Q219.3 50.0 217.6 50.7L217.6 50.7Q215.6 51.5 214.4 52.4Q213.1 53.3 212.6 54.5Q212 55.5 212 56.9L212 56.9Q212 58.8 212.9 60.1Q213.8 61.4 215.5 62.1Q217.3 62.8 219.6 62.8ZM271.5 72L257.8 72L257.8 18L269.8 18L269.8 31.2L268.5 29.5Q269.5 26.7 271.3 24.4Q273.0 22.1 275.6 20.6L275.6 20.6Q277.5 19.4 279.8 18.7Q282.1 18.0 284.6 17.9Q287.0 17.7 289.5 18L289.5 18L289.5 30.7Q287.3 30 284.3 30.2Q281.3 30.4 278.9 31.6L278.9 31.6Q276.5 32.7 274.8 34.5Q273.2 36.4 272.3 38.8Q271.5 41.3 271.5 44.4L271.5 44.4L271.5 72ZM321.1 73.5L321.1 73.5Q312.9 73.5 306.8 69.8Q300.6 66.2 297.2 59.8Q293.8 53.3 293.8 45L293.8 45Q293.8 36.5 297.3 30.1Q300.8 23.7 306.9 20.1Q313.1 16.5 321.1 16.5L321.1 16.5Q329.2 16.5 335.4 20.1Q341.6 23.8 345.0 30.2Q348.5 36.6 348.5 45L348.5 45Q348.5 53.4 345.0 59.8Q341.5 66.3 335.4 69.9Q329.2 73.5 321.1 73.5ZM321.1 60.8L321.1 60.8Q327.6 60.8 330.9 56.4Q334.1 52.0 334.1 45L334.1 45Q334.1 37.8 330.8 33.5Q327.5 29.2 321.1 29.2L321.1 29.2Q316.6 29.2 313.8 31.2Q310.9 33.2 309.6 36.8Q308.2 40.3 308.2 45L308.2 45Q308.2 52.3 311.5 56.5Q314.7 60.8 321.1 60.8Z';

/**
 * The word has its own colour, apart from the mark's, so `onWhite` can go with a text in the
 * primary colour.
 */
export function logo(markColors: LogoColors, textColor: string): Drawing {
  // The shift of -2 and -1.5 trims the mark's empty border: its ripples then cover 0.5 to 59.5,
  // and the word starts at 66. The outlines are about 348.5 wide, so at .415 they end near 210.6,
  // within 212, and their base line falls at 13.6 + 72 * .415 = 43.5.
  return drawing(
    212,
    62,
    `<g transform="translate(-2 -1.5)">${mark(markColors)}</g>`,
    `<path transform="translate(66 13.6) scale(.415)" d="${WORDMARK}" fill="${textColor}"/>`,
  );
}
