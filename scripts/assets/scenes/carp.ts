/*
 * Draws a carp that is written down lying straight and is bent into its leap by arithmetic while
 * the module loads. `shape` and `line` send each path through `bent`, and the clip paths and the
 * eye's position go the same way, so all parts stay aligned. `carp` refers to gradients and clip
 * paths by id, so `carpDefinitions` has to be in the same SVG. Fins that come before the body have
 * their roots hidden by it.
 */
import { verticalGradient } from './light';

/** The body is bent over a circle of this radius, as when the fish leaps. */
const BEND = 175;
/**
 * The one point that bending leaves in place; points to its left and right on the same height end
 * up lower.
 */
const MIDDLE = { x: 100, y: 54 };

/** Bends a path of absolute commands and numbers in pairs. */
function bent(path: string): string {
  return path.replace(/(-?[\d.]+)[ ,]+(-?[\d.]+)/g, (_, along: string, across: string) => {
    // Distance along the fish becomes an angle and height a distance from the circle's centre, 175
    // below `MIDDLE`. The mouth at (190, 60) gets the angle 90 / 175 = 0.514 and the reach 169,
    // and lands at (183.1, 81.9).
    const angle = (Number(along) - MIDDLE.x) / BEND;
    const reach = BEND - (Number(across) - MIDDLE.y);
    const x = MIDDLE.x + reach * Math.sin(angle);
    const y = MIDDLE.y + BEND - reach * Math.cos(angle);
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  });
}

const shape = (path: string, fill: string) => `<path d="${bent(path)}" fill="${fill}"/>`;
const line = (path: string, color: string, width: number, opacity = 1) =>
  `<path d="${bent(path)}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" opacity="${opacity}"/>`;

const BODY =
  'M190 60 C185 49 171 37 151 28 C129 17 98 16 74 26 C56 33 44 43 32 47 L32 62 C48 64 62 72 80 80 C104 90 136 93 158 84 C174 78 187 70 190 60 Z';
/**
 * Ends at the gill, so that the scales stop short of the head.
 */
const FLANK = 'M149 20 C139 40 139 68 151 94 L28 94 L28 10 Z';

/** Rows of scales, each the near half of a small disc. */
function scales(): string {
  let path = '';
  for (let column = 0; column < 14; column++) {
    for (let row = 0; row < 11; row++) {
      const x = 36 + column * 8.6;
      // Every second column sits half a row lower, which makes the scales interlock.
      const y = 12 + row * 8 + (column % 2) * 4;
      path += `M${x} ${y} C${x - 6} ${y + 1} ${x - 6} ${y + 7} ${x} ${y + 8} `;
    }
  }
  return path;
}

const OUTLINE = '#7a4a16';
const FIN = 'url(#carpFin)';

export const carpDefinitions =
  verticalGradient('carpBody', [
    [0, '#7d4f1d'],
    [0.25, '#bf7f2a'],
    [0.55, '#eeb44f'],
    [0.85, '#fff0cd'],
  ]) +
  verticalGradient('carpFin', [
    [0, '#c24f33'],
    [1, '#f08a58'],
  ]) +
  `<clipPath id="carpFlank"><path d="${bent(FLANK)}"/></clipPath><clipPath id="carpShape"><path d="${bent(BODY)}"/></clipPath>`;

/** A carp that leaps to the right, about 192 wide and 104 high. */
export const carp = [
  shape('M38 45 C27 41 16 30 3 22 C8 34 11 44 10 54 C9 66 5 77 0 90 C14 84 27 74 38 63 Z', FIN),
  line(
    'M30 50 C22 46 16 40 10 34 M30 58 C22 64 16 70 9 78 M26 54 C20 54 18 54 15 54',
    OUTLINE,
    1.2,
    0.35,
  ),
  shape('M147 27 C142 14 131 5 118 3 C114 3 113 5 113 8 C101 10 84 17 68 29 Z', FIN),
  line('M134 21 L124 8 M120 18 L113 10 M106 18 L101 13 M92 21 L88 18', OUTLINE, 1.2, 0.35),
  shape('M68 74 C65 83 58 91 48 95 C48 86 50 78 56 71 Z', FIN),
  shape('M114 86 C110 96 101 103 90 106 C90 97 94 89 101 83 Z', FIN),
  shape(BODY, 'url(#carpBody)'),
  `<g clip-path="url(#carpShape)"><g clip-path="url(#carpFlank)">${line(scales(), OUTLINE, 1.1, 0.5)}</g>`,
  line('M60 92 C90 104 130 106 170 90', '#c9862f', 9, 0.25),
  line('M84 29 C100 24 118 23 132 26', '#ffe6b0', 3, 0.35),
  line('M34 54 C70 54 104 56 141 58', OUTLINE, 1.2, 0.5),
  line('M151 24 C140 42 140 70 154 94', OUTLINE, 2.2, 0.7),
  line('M158 38 C152 48 152 62 159 73', OUTLINE, 1.4, 0.3),
  `</g>`,
  shape('M146 70 C138 73 131 83 130 95 C141 93 151 85 154 75 Z', FIN),
  line('M190 60 C186 63 182 64 178 63', OUTLINE, 2),
  line('M183 67 C184 72 187 75 191 76 M177 70 C177 75 179 79 182 82', '#b8782a', 2),
  `<g transform="translate(${bent('171 49')})"><circle r="5.2" fill="#ffe9b8"/><circle cx=".5" r="3.7" fill="#1d1206"/><circle cx="1.8" cy="-1.4" r="1.2" fill="#ffffff"/></g>`,
].join('');
