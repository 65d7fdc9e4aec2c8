import { contains } from '@/data/local/polygons';
import { Location } from '@/data/models/Location';
import type { FishingWatersMapModels } from './FishingWatersMapModels';

type Name = FishingWatersMapModels.Name;

interface Label extends Name {
  text: string;
}

/** In points, for the letters of the names, and of their abbreviations. */
const LETTER_WIDTH = 7.5;
const CAPITAL_WIDTH = 8;
const LINE_HEIGHT = 15;

/** The places around a name's own, in points, the nearest first. */
const AROUND = placesAround({ reach: 40, step: 2 });

/**
 * Names that don't fit their counties are abbreviated. One that would cover another moves to the
 * nearest free place of its county.
 */
export function labelsWithRoom(names: Name[], pointsPerDegree: number): Label[] {
  const labels: Label[] = [];
  const hasRoom = (label: Label) =>
    !labels.some((other) => other.id !== label.id && isCovered(label, other, pointsPerDegree));
  const findRoom = (label: Label) => {
    // Further away are other counties: on a small map nearly everywhere.
    const reach = label.width * pointsPerDegree;
    for (const way of AROUND) {
      if (Math.hypot(...way) > reach) return undefined;
      const place = moved(label, way, pointsPerDegree);
      if (hasRoom(place) && isAtHome(place)) return place;
    }
    return undefined;
  };
  for (const name of names) {
    const label = { ...name, text: name.abbreviation };
    const place = hasRoom(label) ? label : findRoom(label);
    if (place) labels.push(place);
  }
  for (const label of labels) {
    const fits = label.name.length * LETTER_WIDTH <= label.width * pointsPerDegree;
    // The blank keeps it apart from its neighbours.
    if (fits && hasRoom({ ...label, text: `${label.name} ` })) label.text = label.name;
  }
  return labels;
}

function isCovered(one: Label, other: Label, pointsPerDegree: number): boolean {
  const reach = (widthOf(one) + widthOf(other)) / 2;
  const across = Math.abs(one.location.longitude - other.location.longitude) * pointsPerDegree;
  const down =
    (Math.abs(one.location.latitude - other.location.latitude) * pointsPerDegree) /
    one.location.longitudeScale;
  return across < reach && down < LINE_HEIGHT;
}

function widthOf({ text, abbreviation }: Label): number {
  return text.length * (text === abbreviation ? CAPITAL_WIDTH : LETTER_WIDTH);
}

function isAtHome({ outline, location }: Label): boolean {
  const parts = outline?.features.map(({ geometry }) => geometry) ?? [];
  return parts.some(
    (part) =>
      part.type === 'Polygon' &&
      contains(part.coordinates, [location.longitude, location.latitude]),
  );
}

function moved(label: Label, [x, y]: [x: number, y: number], pointsPerDegree: number): Label {
  const { latitude, longitude, longitudeScale } = label.location;
  const location = new Location(
    latitude + (y * longitudeScale) / pointsPerDegree,
    longitude + x / pointsPerDegree,
  );
  return { ...label, location };
}

function placesAround({ reach, step }: { reach: number; step: number }): [x: number, y: number][] {
  const steps = Array.from({ length: (2 * reach) / step + 1 }, (_, index) => index * step - reach);
  return steps
    .flatMap((x) => steps.map((y): [number, number] => [x, y]))
    .sort((one, other) => Math.hypot(...one) - Math.hypot(...other));
}
