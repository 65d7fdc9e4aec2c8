import {
  closest,
  contains,
  distanceInMetres,
  distanceToLine,
  rounded,
  simplified,
  smoothed,
  withShortEdges,
  type Box,
  type Geometry,
  type Position,
} from './geometry';
import type { WaterPiece } from './sources';

interface Lake {
  box: Box;
  outline: Geometry[];
}

const CORRIDOR = 7_000;

/**
 * Where a river runs. The map data knows it only as scattered pieces, so the course goes from
 * piece to piece, in short hops, past the places given.
 */
export function findCourse(places: Position[], pieces: WaterPiece[]): Position[] {
  const course = places.slice(1).flatMap((to, index) => {
    const from = places[index] ?? to;
    const water = pieces
      .map(({ box }): Position => [(box.west + box.east) / 2, (box.south + box.north) / 2])
      .filter((one) => distanceToLine([from, to], one) < CORRIDOR);
    const [start, end] = [nearest(water, from), nearest(water, to)];
    return shortHops([start, ...water, end]);
  });
  return withShortEdges(smoothed(withoutRepeats(course), 2), 250).map(rounded);
}

/** The parts of a course between the lakes. */
export function withoutLakes(course: Position[], lakes: Lake[]): Position[][] {
  const parts: Position[][] = [[]];
  for (const position of withShortEdges(course, 40)) {
    if (!lakes.some((lake) => isIn(lake, position))) parts.at(-1)?.push(position);
    else if (parts.at(-1)?.length) parts.push([]);
  }
  return parts
    .filter((part) => part.length > 5)
    .map((part) => withShortEdges(simplified(part, 5), 250).map(rounded));
}

function isIn({ box, outline }: Lake, [x, y]: Position): boolean {
  if (x < box.west || x > box.east || y < box.south || y > box.north) return false;
  return outline.some(
    (geometry) => geometry.type === 'Polygon' && contains(geometry.coordinates, [x, y]),
  );
}

/** The place itself where no water is known nearby. */
function nearest(water: Position[], place: Position): Position {
  const known = water.filter((one) => distanceInMetres(one, place) < 2_000);
  return closest(known, place) ?? place;
}

/** The way from the first place to the last that avoids long hops (Dijkstra's algorithm). */
function shortHops(places: Position[]): Position[] {
  const cost = places.map((_, index) => (index === 0 ? 0 : Infinity));
  const before = new Map<number, number>();
  const open = new Set(places.keys());
  const end = places.length - 1;
  while (open.size > 0) {
    const here = [...open].reduce((best, one) => (at(cost, one) < at(cost, best) ? one : best));
    if (here === end) break;
    open.delete(here);
    for (const next of open) {
      const hop = distanceInMetres(at(places, here), at(places, next));
      const total = at(cost, here) + hop ** 1.8;
      if (total >= at(cost, next)) continue;
      cost[next] = total;
      before.set(next, here);
    }
  }
  const way: Position[] = [];
  for (let here: number | undefined = end; here !== undefined; here = before.get(here)) {
    way.unshift(at(places, here));
  }
  return way;
}

function at<T>(list: T[], index: number): T {
  const found = list[index];
  if (found === undefined) throw new RangeError(`Nothing at ${index}`);
  return found;
}

function withoutRepeats(line: Position[]): Position[] {
  return line.filter((one, index) => {
    const previous = line[index - 1];
    return !previous || distanceInMetres(one, previous) > 50;
  });
}
