import { readFileSync } from 'node:fs';
import path from 'node:path';
import { drawing, type Drawing } from './drawing';

const FOLDER = path.resolve('assets/icons');
/** The icons are drawn on a square of this side. */
const GRID = 24;

interface IconLook {
  color: string;
  /** Line width on the icon's own grid. */
  weight?: number;
  fill?: string;
}

/** A line icon placed in a larger drawing. */
export function iconAt(
  name: string,
  x: number,
  y: number,
  size: number,
  { color, weight = 1.75, fill = 'none' }: IconLook,
): string {
  return (
    `<g transform="translate(${x} ${y}) scale(${size / GRID})" fill="${fill}" stroke="${color}" ` +
    `stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${shapes(name)}</g>`
  );
}

export function icon(name: string, size: number, look: IconLook, margin = 0): Drawing {
  return drawing(size, size, iconAt(name, margin, margin, size - 2 * margin, look));
}

function shapes(name: string): string {
  const source = readFileSync(path.join(FOLDER, `${name}.svg`), 'utf8');
  return source.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$|<path stroke="none"[^>]*>/g, '').trim();
}
