import { drawing, type Drawing } from './drawing';
import type { Emblem } from './emblems';

/** Stands on its tip, which touches the middle of the picture's lower edge. */
const OUTLINE = 'M20 48C14 39.5 3.5 31 3.5 18.5a16.5 16.5 0 0 1 33 0C36.5 31 26 39.5 20 48z';

/** A map pin of the given height; its width is five sixths of that. */
export function pin(height: number, color: string, sign: string): Drawing {
  const scale = height / 48;
  return drawing(
    40 * scale,
    height,
    `<g transform="scale(${scale})">`,
    `<path d="${OUTLINE}" fill="#ffffff"/>`,
    `<path d="M20 44.5C14 36.5 5.7 29.5 5.7 18.5a14.3 14.3 0 0 1 28.6 0C34.3 29.5 26 36.5 20 44.5z" fill="${color}"/>`,
    sign,
    `</g>`,
  );
}

export function signOf(emblem: Emblem, color: string): string {
  return `<g transform="translate(9.9 8.6) scale(.42)">${emblem({ shape: '#ffffff', detail: color })}</g>`;
}

export const wavesSign = [13, 19, 25]
  .map((y) => `M11.5 ${y}c2.8-2 5.7-2 8.5 0s5.7 2 8.5 0`)
  .map(
    (wave) =>
      `<path d="${wave}" fill="none" stroke="#ffffff" stroke-width="3" stroke-linecap="round"/>`,
  )
  .join('');

export const dotSign = `<circle cx="20" cy="18.5" r="5.6" fill="#ffffff"/>`;
