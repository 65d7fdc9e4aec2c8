/*
 * Composes a morning view of a river delta with a boat, a pelican and three map pins, on a square
 * of 375. The small helpers each return a group drawn around an origin of its own, which is then
 * moved and scaled into place. `framed` receives three strings: the gradients, the landscape and
 * the things that stand in front of it. The landscape is painted from the sky down to the reeds,
 * so an entry covers those before it.
 */
import { colors } from '../../../src/ui/kit/styles/colors';
import { fishEmblem, hookEmblem } from '../emblems';
import { pin, signOf, wavesSign } from '../pins';
import { framed } from './frame';
import { glow, morning, verticalGradient } from './light';
import { bird, bulrushes } from './plants';

/** A pin that stands on the water or the shore, its tip at the given place. */
function standing(x: number, y: number, height: number, color: string, sign: string): string {
  // Takes just the pin's markup and width, since the drawing's own `<svg>` is not wanted inside a
  // scene.
  const { width, content } = pin(height, color, sign);
  // Both radii follow the pin's height, and the .3 flattens the circle as if seen at a low angle:
  // a pin of 50 gets rings of 12 by 3.6 and 23 by 6.9.
  const ring = (size: number, opacity: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${height * size}" ry="${height * size * 0.3}" fill="none" stroke="#ffffff" stroke-width="2" opacity="${opacity}"/>`;
  // The rings come first, so the pin covers them. Its tip is at the middle of its lower edge,
  // hence half the width and the full height are taken off: a pin of 50 at (90, 204) is 41.7 wide
  // and moves to (69.2, 154).
  return `${ring(0.24, 0.9)}${ring(0.46, 0.5)}<g transform="translate(${x - width / 2} ${y - height})">${content}</g>`;
}

/**
 * The origin is the foot of the trunk, so `size` lets the tree grow upwards from where it stands;
 * its height is 40 times that, 44 for a size of 1.1. The crown hangs a little below the trunk's
 * upper end and hides it. The darker half repeats the crown's right outline, so change both paths
 * together.
 */
const tree = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  `<path d="M-1.5 0L-1 -14h2L1.5 0z" fill="#4a3a2a"/>` +
  `<path d="M0 -40c8 0 12 6 11 12 6 2 6 12-1 14-4 3-16 3-20 0-7-2-7-12-1-14-1-6 3-12 11-12z" fill="#3f8a66"/>` +
  `<path d="M0 -40c8 0 12 6 11 12 6 2 6 12-1 14-2 1.5-6 2.2-10 2.2 5-4 8-9 6-14 1-6-2-11-6-14.2z" fill="#2a6a55"/>` +
  `</g>`;

/** A pelican at rest on the water, 70 wide. */
const pelican = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  `<ellipse cx="0" cy="1" rx="40" ry="5" fill="#ffffff" opacity=".35"/>` +
  `<path d="M-34 -8C-30 -22 -12 -26 4 -22 8 -30 6 -38 10 -44c3-5 11-5 13 0 2 4-1 7-3 10-4 6 0 14 0 20C20 -4 12 2 -4 2-18 2-28 -1-34 -8z" fill="#ffffff"/>` +
  `<path d="M-37 -10C-26 -20 -8 -21 6 -15 2 -6 -10 -3 -20 -4-27 -5-33 -7-37 -10z" fill="#d5e4f0"/>` +
  `<path d="M-39 -11c6-3 12-4 17-4-3 5-8 7-17 4z" fill="#3d4c5c"/>` +
  `<path d="M22 -44c8 3 18 9 27 17-2 2-4 2-6 1-8 2-16-1-20-9z" fill="#f7b733"/><path d="M22 -44c8 3 18 9 27 17" stroke="#c77a1c" stroke-width="1.5" fill="none"/>` +
  `<circle cx="17" cy="-42.5" r="1.6" fill="#1d2b3a"/>` +
  `</g>`;

/** A flat Delta boat with someone who fishes from it. */
const boat = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  `<ellipse cx="0" cy="3" rx="40" ry="4" fill="#0f3d67" opacity=".3"/>` +
  `<path d="M10 -14L38 -40" stroke="#3b2a1e" stroke-width="1.5" stroke-linecap="round"/><path d="M38 -40q6 20 4 42" stroke="#ffffff" stroke-width=".8" fill="none"/>` +
  `<path d="M-8 -4c-1-12 2-18 8-18s9 6 8 18z" fill="#e8504a"/><path d="M3 -17c5 0 8 2 10 5l-3 3c-3-1-6-3-8-4z" fill="#b93333"/>` +
  `<circle cx="0" cy="-27" r="5" fill="#eeb48a"/><path d="M-8 -28c3-1 2-7 8-7s5 6 8 7c-4 1.6-12 1.6-16 0z" fill="#f3dcae"/>` +
  `<path d="M-40 -10c8 5 20 6 40 6s32-1 40-6c-3 9-9 14-18 14h-44c-9 0-15-5-18-14z" fill="#3b2a1e"/>` +
  `<path d="M-38 -7c10 4 22 5 38 5s28-1 38-5" stroke="#8a5a34" stroke-width="2" fill="none"/>` +
  `</g>`;

/**
 * The leaf is an ellipse with a notch to the right. The first arc flag selects the long way round;
 * with 0 there, only the small piece between the two notch points would be drawn.
 */
const lily = (x: number, y: number, size: number, flower = false) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M0 0L12 -2.5A14 5 0 1 0 12 2.5z" fill="#4fa077"/>` +
  (flower
    ? `<path d="M-6 -2c0-4 2-6 3-7 2 1 3 3 3 5 1-3 3-5 5-5 0 4-1 7-4 8-3 1-5 0-7-1z" fill="#ffffff"/><circle cx="-1" cy="-2.5" r="1.6" fill="#f7b733"/>`
    : '') +
  `</g>`;

/**
 * Painted twice: first in a pale colour with a stroke of 5, then with the water gradient on top,
 * which leaves a pale bank 2.5 wide. It runs down to 380, past the picture's edge at 375, so the
 * bank does not show along the bottom.
 */
const WATERWAY =
  'M238 150C204 158 150 164 158 178 166 194 246 194 238 214 228 240 96 240 52 292 30 318 20 350 20 380H356C352 336 332 304 296 282 264 262 312 240 312 214 312 190 222 186 224 174 226 164 250 160 256 150z';

/**
 * Size gives the depth here. Trees near the horizon, at y 156 to 160, are scaled by .4 to .55 and
 * those at 222 to 256 by .8 to 1.1, and the pins grow from 40 high at y 180 to 64 at y 216;
 * whatever is moved up or down needs a new size as well. The pins come last, so neither the boat
 * nor the pelican can cover them.
 */
export const deltaWaters = framed(
  verticalGradient('sky', [
    [0, morning.high],
    [0.2, morning.sky],
    [0.34, morning.warm],
    [0.42, morning.horizon],
  ]) +
    verticalGradient('land', [
      [0.38, '#b9d6a4'],
      [0.55, '#7fb98a'],
      [0.8, '#3f8a66'],
      [1, '#1f5a4c'],
    ]) +
    verticalGradient('water', [
      [0, '#ffd9b8'],
      [0.2, '#b7d9ee'],
      [0.45, '#6fb1e0'],
      [1, '#144a75'],
    ]),
  [
    `<rect width="375" height="375" fill="url(#sky)"/>`,
    glow(118, 140, [112, 78, 50], morning.glow, 0.35),
    `<circle cx="118" cy="140" r="27" fill="${morning.sun}"/>`,
    bird(236, 72, 0.9),
    bird(262, 84, 0.7),
    bird(216, 92, 0.6),
    `<path d="M0 142c40-10 80-14 130-8 60 6 90-10 140-8 40 2 70 6 105 4v30H0z" fill="${morning.farHill}"/>`,
    `<rect y="148" width="375" height="230" fill="url(#land)"/>`,
    tree(282, 156, 0.42),
    tree(298, 158, 0.55),
    tree(316, 158, 0.48),
    tree(66, 160, 0.5),
    tree(84, 158, 0.4),
    // A lake beside the river.
    `<path d="M58 196c16-10 56-12 66-2 8 10-18 18-42 18-22 0-36-8-24-16z" fill="#e6f3fb"/><path d="M60 198c16-8 52-10 62-1 6 9-18 14-40 14-20 0-32-6-22-13z" fill="#7fbce6"/>`,
    `<path d="${WATERWAY}" fill="#e6f3fb" stroke="#e6f3fb" stroke-width="5"/><path d="${WATERWAY}" fill="url(#water)"/>`,
    `<g stroke="#ffffff" stroke-width="2" stroke-linecap="round" opacity=".55"><path d="M180 180h22M206 198h40M256 224h34M196 240h46M124 268h30M210 268h58M240 292h40M90 306h34M180 330h60"/></g>`,
    tree(338, 222, 1),
    tree(28, 246, 1.1),
    tree(330, 256, 0.8),
    lily(150, 318, 1, true),
    lily(178, 330, 0.8),
    lily(126, 334, 0.9),
    bulrushes(48, 330, [70, 96, 58, 78], 9),
    bulrushes(302, 336, [84, 62, 92, 70], 9),
  ].join(''),
  [
    boat(232, 264, 0.8),
    pelican(128, 296, 0.9),
    standing(90, 204, 50, colors.primary, wavesSign),
    standing(268, 216, 64, colors.secondaryLight, signOf(fishEmblem, colors.secondaryLight)),
    standing(188, 180, 40, '#c07a14', signOf(hookEmblem, '#c07a14')),
  ].join(''),
);
