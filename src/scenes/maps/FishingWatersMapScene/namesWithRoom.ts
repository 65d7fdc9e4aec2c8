import type { FishingWatersMapModels } from './FishingWatersMapModels';

type Name = FishingWatersMapModels.Name;

/** In points, for the letters of the names. */
const LETTER_WIDTH = 7.5;
const LINE_HEIGHT = 18;

/** Those that cover none before them; the others wait until the map is nearer. */
export function namesWithRoom(names: Name[], pointsPerDegree: number): Name[] {
  const shown: Name[] = [];
  for (const name of names) {
    if (!shown.some((other) => isCovered(name, other, pointsPerDegree))) shown.push(name);
  }
  return shown;
}

function isCovered(one: Name, other: Name, pointsPerDegree: number): boolean {
  const widthOfBoth = ((one.text.length + other.text.length) * LETTER_WIDTH) / 2;
  const across = Math.abs(one.location.longitude - other.location.longitude) * pointsPerDegree;
  // Further north, a degree of longitude is shorter than one of latitude.
  const stretch = 1 / Math.cos((one.location.latitude * Math.PI) / 180);
  const down =
    Math.abs(one.location.latitude - other.location.latitude) * pointsPerDegree * stretch;
  return across < widthOfBoth && down < LINE_HEIGHT;
}
