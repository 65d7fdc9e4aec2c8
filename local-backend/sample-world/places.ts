import type { Position } from '../database/records';
import content from './places.json';

interface Place {
  id: string;
  name: string;
  bounds: { northEast: Position; southWest: Position };
  center: Position;
}

export interface County extends Place {
  abbreviation: string;
}

export interface Water extends Place {
  type: string;
  isPrivate: boolean;
  countyIds: string[];
  /** Stretches of the shore where people stand, in order along the water. */
  banks: { start: Position; end: Position }[];
}

export const COUNTIES: readonly County[] = content.counties;
export const WATERS: readonly Water[] = content.waters;

export function waterNamed(name: string): Water {
  const water = WATERS.find((one) => one.name === name);
  if (!water) throw new Error(`The map has no water named ${name}`);
  return water;
}
