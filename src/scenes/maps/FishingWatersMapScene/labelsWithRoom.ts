import type { FishingWatersMapModels } from './FishingWatersMapModels';

type Name = FishingWatersMapModels.Name;

interface Label extends Name {
  text: string;
}

/** In points, for the letters of the names. */
const LETTER_WIDTH = 7.5;
const LINE_HEIGHT = 15;

/**
 * Names that don't fit their counties are abbreviated. Those that still cover one before them wait
 * until the map is nearer.
 */
export function labelsWithRoom(names: Name[], pointsPerDegree: number): Label[] {
  const labels: Label[] = [];
  const hasRoom = (label: Label) =>
    !labels.some((other) => other.id !== label.id && isCovered(label, other, pointsPerDegree));
  for (const name of names) {
    const label = { ...name, text: name.abbreviation };
    if (hasRoom(label)) labels.push(label);
  }
  for (const label of labels) {
    const fits = label.name.length * LETTER_WIDTH <= label.width * pointsPerDegree;
    // The blank keeps it apart from its neighbours.
    if (fits && hasRoom({ ...label, text: `${label.name} ` })) label.text = label.name;
  }
  return labels;
}

function isCovered(one: Label, other: Label, pointsPerDegree: number): boolean {
  const widthOfBoth = ((one.text.length + other.text.length) * LETTER_WIDTH) / 2;
  const across = Math.abs(one.location.longitude - other.location.longitude) * pointsPerDegree;
  const down =
    (Math.abs(one.location.latitude - other.location.latitude) * pointsPerDegree) /
    one.location.longitudeScale;
  return across < widthOfBoth && down < LINE_HEIGHT;
}
