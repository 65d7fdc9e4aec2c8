import { colors } from '../../../src/ui/kit/styles/colors';
import { fishEmblem } from '../emblems';
import { iconAt } from '../icons';
import { mark } from '../logo';
import { glow, morning, verticalGradient } from './light';
import { phoneInTheWater, SCREEN } from './phoneInTheWater';
import { bird, bulrushes } from './plants';

const bar = (x: number, y: number, width: number, height: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`;

const sign = mark({
  float: colors.secondaryLight,
  stick: colors.white,
  ripples: [colors.white, colors.primaryLighter, colors.primaryLight],
});

/** A notification: the app's sign, two lines of text and, where given, a photo. */
function card(x: number, y: number, width: number, photo = ''): string {
  const textWidth = width - (photo ? 118 : 92);
  return [
    `<rect x="${x + 2}" y="${y + 6}" width="${width - 4}" height="54" rx="15" fill="#061c33" opacity=".16"/>`,
    `<rect x="${x}" y="${y}" width="${width}" height="54" rx="15" fill="#ffffff"/>`,
    `<rect x="${x + 11}" y="${y + 11}" width="32" height="32" rx="9" fill="url(#sign)"/>`,
    `<g transform="translate(${x + 14.5} ${y + 13.5}) scale(.39)">${sign}</g>`,
    bar(x + 53, y + 16, textWidth, 7, colors.primaryDark),
    bar(x + 53, y + 31, textWidth + 10, 6, colors.gray),
    photo,
  ].join('');
}

const photo = (x: number, y: number) =>
  `<rect x="${x}" y="${y}" width="38" height="38" rx="9" fill="url(#photo)"/>` +
  `<g transform="translate(${x + 4} ${y + 4}) scale(.62)">${fishEmblem({ shape: '#ffffff', detail: '#2f78b0' })}</g>`;

const bell = [
  `<g transform="translate(278 88)">`,
  `<path d="M32 -22a40 40 0 0 1 7 22M-32 -22a40 40 0 0 0 -7 22" fill="none" stroke="${colors.secondaryLight}" stroke-width="4" stroke-linecap="round" opacity=".75"/>`,
  `<circle r="31" fill="#ffffff"/><circle r="27" fill="${colors.secondaryLight}"/>`,
  `<g transform="rotate(10)">${iconAt('bell', -17, -17.5, 34, { color: colors.white, weight: 2 })}</g>`,
  `</g>`,
].join('');

export const newsOfACatch = phoneInTheWater({
  definitions:
    verticalGradient('dawn', [
      [0, '#0f3d67'],
      [0.45, '#2f78b0'],
      [0.7, '#f2b39a'],
      [1, '#ffd0a8'],
    ]) +
    verticalGradient('sign', [
      [0, '#0a2747'],
      [1, '#1f67a3'],
    ]) +
    verticalGradient('photo', [
      [0, '#9ccbf0'],
      [1, '#2f78b0'],
    ]),
  behind: bird(66, 98, 0.9) + bird(88, 84, 0.7) + bulrushes(308, 300, [92, 66, 110, 78], 8),
  screen:
    `<rect x="${SCREEN.x}" y="${SCREEN.y}" width="${SCREEN.width}" height="${SCREEN.height}" fill="url(#dawn)"/>` +
    glow(187.5, 276, [92, 68, 46], morning.warm, 0.16) +
    `<circle cx="187.5" cy="276" r="27" fill="${morning.sun}"/>`,
  front: card(58, 122, 259, photo(268, 130)) + card(76, 184, 223) + bell,
});
