import type { FishingWatersMapModels } from './FishingWatersMapModels';

type Name = FishingWatersMapModels.Name;

interface Label extends Name {
  text: string;
}

/** In points, for the letters of the names. */
const LETTER_WIDTH = 7.5;
const LINE_HEIGHT = 15;

/** Names without room are abbreviated; those that still cover one before them wait for a nearer map. */
export function labelsWithRoom(names: Name[], pointsPerDegree: number): Label[] {
  const labels: Label[] = [];
  const hasRoom = (label: Label) =>
    !labels.some((other) => other.id !== label.id && isCovered(label, other, pointsPerDegree));
  for (const name of names) {
    const label = { ...name, text: name.abbreviation };
    if (hasRoom(label)) labels.push(label);
  }
  // So most names are written out.
  const shortestFirst = [...labels].sort((one, other) => one.name.length - other.name.length);
  for (const label of shortestFirst) {
    // The blank keeps it apart from its neighbours.
    if (hasRoom({ ...label, text: `${label.name} ` })) label.text = label.name;
  }
  return labels;
}

function isCovered(one: Label, other: Label, pointsPerDegree: number): boolean {
  const widthOfBoth = ((one.text.length + other.text.length) * LETTER_WIDTH) / 2;
  const across = Math.abs(one.location.longitude - other.location.longitude) * pointsPerDegree;
  // Further north, a degree of longitude is shorter than one of latitude.
  const stretch = 1 / Math.cos((one.location.latitude * Math.PI) / 180);
  const down =
    Math.abs(one.location.latitude - other.location.latitude) * pointsPerDegree * stretch;
  return across < widthOfBoth && down < LINE_HEIGHT;
}
