import type { Box, Position } from '../../scripts/geodata/geometry';

/** The outline of a box, which ends where it began. */
export function ringOf({ west, south, east, north }: Box): Position[] {
  return [
    [west, south],
    [east, south],
    [east, north],
    [west, north],
    [west, south],
  ];
}
