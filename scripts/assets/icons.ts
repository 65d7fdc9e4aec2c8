import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { drawing, type Drawing } from './drawing';

/** The app's own icons come first; the rest are from an open set (see the notice beside them). */
const FOLDERS = ['lumaro', 'tabler'].map((folder) => path.resolve('assets/icons', folder));
/** The icons are drawn on a square of this side. */
const GRID = 24;

export interface IconLook {
  color: string;
  /** Line width on the icon's own grid. */
  weight?: number;
  /** Free space on each side, in layout units. */
  margin?: number;
}

/** An icon placed in a larger drawing. Names that end in "-filled" are shapes, the others lines. */
export function iconAt(
  name: string,
  x: number,
  y: number,
  size: number,
  { color, weight = 1.75 }: IconLook,
): string {
  const paint = name.endsWith('-filled')
    ? `fill="${color}"`
    : `fill="none" stroke="${color}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round"`;
  return `<g transform="translate(${x} ${y}) scale(${size / GRID})" ${paint}>${shapes(name)}</g>`;
}

export function icon(name: string, size: number, look: IconLook): Drawing {
  const margin = look.margin ?? 0;
  return drawing(size, size, iconAt(name, margin, margin, size - 2 * margin, look));
}

/** A maker's sign, in its own colours. */
export function brand(name: string, grid: number, size: number, margin: number): Drawing {
  const scale = (size - 2 * margin) / grid;
  const source = readFileSync(path.resolve('assets/icons/brands', `${name}.svg`), 'utf8');
  return drawing(
    size,
    size,
    `<g transform="translate(${margin} ${margin}) scale(${scale})">${inside(source)}</g>`,
  );
}

function shapes(name: string): string {
  const file = FOLDERS.map((folder) => path.join(folder, `${name}.svg`)).find(existsSync);
  if (!file) throw new Error(`There is no icon "${name}".`);
  return inside(readFileSync(file, 'utf8'));
}

function inside(source: string): string {
  return source.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$|<path stroke="none"[^>]*>/g, '').trim();
}
