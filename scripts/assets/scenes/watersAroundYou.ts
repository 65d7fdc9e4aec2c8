import { colors } from '../../../src/ui/kit/styles/colors';
import { pin, wavesSign } from '../pins';
import { phoneInTheWater, SCREEN } from './phoneInTheWater';
import { bird, bulrushes } from './plants';

const { width, height } = SCREEN;
const LAKE = '#8cc4ec';

/** Lakes along a river, roads, woods, where we are and the way from there to the water. */
const map = [
  `<g transform="translate(${SCREEN.x} ${SCREEN.y})">`,
  `<rect width="${width}" height="${height}" fill="#dcecc8"/>`,
  `<path d="M0 34c20-10 34-2 38 14s-4 40-18 46-14 2-20 4z" fill="#b7d8a4"/>`,
  `<path d="M${width} 14c-20 0-30 14-26 28s14 20 26 18z" fill="#b7d8a4"/>`,
  `<path d="M${width} 196c-24-6-42 4-44 20s12 28 44 24z" fill="#b7d8a4"/>`,
  `<g fill="none" stroke="#ffffff" stroke-linecap="round"><path d="M-5 166C40 150 84 186 ${width + 5} 172" stroke-width="7"/><path d="M40 160C34 190 50 210 44 270" stroke-width="5"/></g>`,
  `<g fill="none" stroke="${LAKE}"><path d="M70 -6C62 24 86 40 74 76" stroke-width="8"/><path d="M82 132C98 160 74 200 94 270" stroke-width="8"/></g>`,
  `<path d="M30 104c-2-24 28-38 52-32 26 6 40 22 32 42-6 18-26 24-44 20-20-4-39-10-40-30z" fill="${LAKE}" stroke="#6fb1e0" stroke-width="2"/>`,
  `<path d="M104 204c4-8 22-10 28-2 5 8-4 16-14 16s-18-6-14-14z" fill="${LAKE}" stroke="#6fb1e0" stroke-width="2"/>`,
  `<path d="M34 196C24 166 40 146 62 118" stroke="${colors.primary}" stroke-width="3.5" stroke-dasharray=".1 8" stroke-linecap="round" fill="none"/>`,
  `<g fill="${colors.primaryLight}" opacity=".28"><circle cx="35" cy="200" r="25"/><circle cx="35" cy="200" r="15"/></g>`,
  `<circle cx="35" cy="200" r="9.5" fill="#ffffff"/><circle cx="35" cy="200" r="6.5" fill="#2f78b0"/>`,
  `</g>`,
].join('');

function standing(x: number, y: number, size: number, color: string): string {
  const { width: pinWidth, content } = pin(size, color, wavesSign);
  const shadow = (share: number, opacity: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${size * share}" ry="${size * share * 0.3}" fill="#061c33" opacity="${opacity}"/>`;
  return `${shadow(0.3, 0.14)}${shadow(0.18, 0.22)}<g transform="translate(${x - pinWidth / 2} ${y - size})">${content}</g>`;
}

export const watersAroundYou = phoneInTheWater({
  behind: bird(300, 104, 0.9) + bird(322, 118, 0.7) + bulrushes(42, 300, [78, 110, 66, 92], 8),
  screen: map,
  front:
    standing(SCREEN.x + 72, SCREEN.y + 108, 96, colors.secondaryLight) +
    standing(SCREEN.x + 118, SCREEN.y + 211, 48, colors.primary),
});
