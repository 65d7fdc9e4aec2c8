import type { Polygon, Position } from '../../src/data/local/polygons';

export { contains } from '../../src/data/local/polygons';
export type { Polygon, Position };

export type Geometry =
  { type: 'Polygon'; coordinates: Polygon } | { type: 'LineString'; coordinates: Position[] };

export interface Box {
  west: number;
  south: number;
  east: number;
  north: number;
}

const METRES_PER_DEGREE = 111_195;

/** A flat plane of metres around a place, exact enough for one lake. */
export class Plane {
  private readonly metresPerLongitude: number;

  constructor(private readonly origin: Position) {
    this.metresPerLongitude = METRES_PER_DEGREE * Math.cos((origin[1] * Math.PI) / 180);
  }

  toMetres([longitude, latitude]: Position): [x: number, y: number] {
    return [
      (longitude - this.origin[0]) * this.metresPerLongitude,
      (latitude - this.origin[1]) * METRES_PER_DEGREE,
    ];
  }

  toPosition([x, y]: readonly [x: number, y: number]): Position {
    return [this.origin[0] + x / this.metresPerLongitude, this.origin[1] + y / METRES_PER_DEGREE];
  }
}

export function distanceInMetres(a: Position, b: Position): number {
  return Math.hypot(...new Plane(a).toMetres(b));
}

export function boxOf(positions: Iterable<Position>): Box {
  const box = { west: Infinity, south: Infinity, east: -Infinity, north: -Infinity };
  for (const [longitude, latitude] of positions) {
    box.west = Math.min(box.west, longitude);
    box.east = Math.max(box.east, longitude);
    box.south = Math.min(box.south, latitude);
    box.north = Math.max(box.north, latitude);
  }
  return box;
}

export function closest(positions: Position[], to: Position): Position | undefined {
  return positions.reduce<Position | undefined>(
    (best, one) => (best && distanceInMetres(best, to) <= distanceInMetres(one, to) ? best : one),
    undefined,
  );
}

/** To the nearest point of the line, corners or not. */
export function distanceToLine(line: Position[], position: Position): number {
  const plane = new Plane(position);
  const points = line.map((one) => plane.toMetres(one));
  let nearest = Infinity;
  points.forEach(([bx, by], index) => {
    const [ax, ay] = points[index - 1] ?? [bx, by];
    const [dx, dy] = [bx - ax, by - ay];
    const length = dx * dx + dy * dy;
    const along = length === 0 ? 0 : Math.min(1, Math.max(0, -(ax * dx + ay * dy) / length));
    nearest = Math.min(nearest, Math.hypot(ax + along * dx, ay + along * dy));
  });
  return nearest;
}

/** Adds points to the long edges, so that none is longer than `spacing` metres. */
export function withShortEdges(line: Position[], spacing: number): Position[] {
  return line.flatMap((end, index) => {
    const start = line[index - 1];
    if (!start) return [end];
    const parts = Math.max(1, Math.ceil(distanceInMetres(start, end) / spacing));
    return Array.from({ length: parts }, (_, part) => between(start, end, (part + 1) / parts));
  });
}

/** Drops the points that lie within `tolerance` metres of the line without them. */
export function simplified(line: Position[], tolerance: number): Position[] {
  const [start, end] = [line[0], line.at(-1)];
  if (!start || !end || line.length < 3) return line;
  let farthest = 0;
  let distance = 0;
  for (let index = 1; index < line.length - 1; index += 1) {
    const here = distanceToLine([start, end], line[index] ?? start);
    if (here > distance) [farthest, distance] = [index, here];
  }
  if (distance <= tolerance) return [start, end];
  return [
    ...simplified(line.slice(0, farthest + 1), tolerance).slice(0, -1),
    ...simplified(line.slice(farthest), tolerance),
  ];
}

/** Cuts the corners of a line; its ends stay. */
export function smoothed(line: Position[], rounds: number): Position[] {
  const [start, end] = [line[0], line.at(-1)];
  if (rounds === 0 || !start || !end) return line;
  const cut = line.slice(1).flatMap((to, index) => {
    const from = line[index] ?? to;
    return [between(from, to, 0.25), between(from, to, 0.75)];
  });
  return smoothed([start, ...cut, end], rounds - 1);
}

export function rounded([longitude, latitude]: Position): Position {
  return [Number(longitude.toFixed(5)), Number(latitude.toFixed(5))];
}

/** From the first place to the second, so great a part of the way. */
export function between([ax, ay]: Position, [bx, by]: Position, part: number): Position {
  return [ax + (bx - ax) * part, ay + (by - ay) * part];
}

/** The GeoJSON text that the maps draw. */
export function featureCollection(geometries: Geometry[]): string {
  const features = geometries.map((geometry) => ({ type: 'Feature', properties: {}, geometry }));
  return JSON.stringify({ type: 'FeatureCollection', features });
}
