import { drawing, type Drawing } from './drawing';
import type { Emblem } from './emblems';

/** Stands on its tip, which touches the middle of the picture's lower edge. */
const OUTLINE =
  'M20 48C14 39.500 3.500 31 3.500 18.500a16.500 16.500 0 0 1 33 0C36.500 31 26 39.500 20 48z';

/** A map pin of the given height; its width is five sixths of that. */
export function pin(height: number, color: string, sign: string): Drawing {
  const scale = height / 48;
  return drawing(
    40 * scale,
    height,
    `<g transform="scale(${scale})">`,
    `<path d="${OUTLINE}" fill="#ffffff"/>`,
    `<path d="M20 44.500C14 36.500 5.700 29.500 5.700 18.500a14.300 14.300 0 0 1 28.600 0C34.300 29.500 26 36.500 20 44.500z" fill="${color}"/>`,
    sign,
    `</g>`,
  );
}

export function signOf(emblem: Emblem, color: string): string {
  return `<g transform="translate(9.900 8.600) scale(.42)">${emblem({ shape: '#ffffff', detail: color })}</g>`;
}

export const wavesSign = [13, 19, 25]
  .map((y) => `M11.500 ${y}c2.800-2 5.700-2 8.500 0s5.700 2 8.500 0`)
  .map(
    (wave) =>
      `<path d="${wave}" fill="none" stroke="#ffffff" stroke-width="3" stroke-linecap="round"/>`,
  )
  .join('');

export const dotSign = `<circle cx="20" cy="18.500" r="5.600" fill="#ffffff"/>`;
