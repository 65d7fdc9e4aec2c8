import { drawing, type Drawing } from '../drawing';

const SIZE = 375;
const MIDDLE = SIZE / 2;
const RADIUS = 166;

/**
 * A round window on the scene, free on the page so that it fits a display of any width.
 * `front` may reach over the window's edge.
 */
export function framed(definitions: string, scene: string, front = ''): Drawing {
  return drawing(
    SIZE,
    SIZE,
    `<defs>${definitions}<clipPath id="window"><circle cx="${MIDDLE}" cy="${MIDDLE}" r="${RADIUS}"/></clipPath></defs>`,
    `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="${RADIUS + 12}" fill="#edf7ff"/>`,
    `<g clip-path="url(#window)">${scene}</g>`,
    front,
  );
}
