import type { County } from './counties';
import { findCourse } from './courses';
import {
  boxOf,
  contains,
  distanceToLine,
  featureCollection,
  type Box,
  type Geometry,
  type Polygon,
  type Position,
} from './geometry';
import { drawOutline, type Channel } from './outlines';
import type { Lake, River } from './places';
import type { WaterPiece } from './sources';
import { stableId } from './stableId';

export interface Water {
  id: string;
  name: string;
  type: string;
  isPrivate: boolean;
  countyIds: string[];
  box: Box;
  centre: Position;
  outline: string;
}

interface Shape {
  geometries: Geometry[];
  centre: Position;
}

/** The county borders run beside the border rivers, not in them. */
const BORDER = 4_000;

export class WaterMaker {
  constructor(
    private readonly pieces: WaterPiece[],
    private readonly counties: County[],
  ) {}

  makeLake(lake: Lake, isPrivate: boolean): Water {
    const pieces = lake.at.map((point) => {
      const piece = this.pieces.find(({ polygon }) => contains(polygon, point));
      if (!piece) throw new Error(`${lake.name}: no water at ${point.join(', ')}`);
      return piece.polygon;
    });
    const shape = areaShape(pieces, lake.channel ? [lake.channel] : []);
    const water = this.makeWater(lake.name, lake.type, isPrivate, shape);
    const known = this.counties.filter(({ abbreviation }) => lake.counties.includes(abbreviation));
    return known.length > 0 ? { ...water, countyIds: known.map(({ id }) => id) } : water;
  }

  makeRiver({ name, past, width }: River): Water {
    const course = findCourse(past, this.pieces);
    const shape =
      width === null
        ? lineShape(course)
        : areaShape(this.piecesAlong(course), [{ along: course, width }]);
    return this.makeWater(name, 'river', false, shape);
  }

  private makeWater(name: string, type: string, isPrivate: boolean, shape: Shape): Water {
    const positions = shape.geometries.flatMap((geometry) =>
      geometry.type === 'Polygon' ? geometry.coordinates.flat() : geometry.coordinates,
    );
    return {
      id: stableId(`water/${name}`),
      name,
      type,
      isPrivate,
      countyIds: this.countiesOf(positions).map(({ id }) => id),
      box: boxOf(positions),
      centre: shape.centre,
      outline: featureCollection(shape.geometries),
    };
  }

  private piecesAlong(course: Position[]): Polygon[] {
    return this.pieces
      .filter(({ box }) => {
        const middle: Position = [(box.west + box.east) / 2, (box.south + box.north) / 2];
        return distanceToLine(course, middle) < 600;
      })
      .map(({ polygon }) => polygon);
  }

  /** The counties that hold a fair part of a water. */
  private countiesOf(positions: Position[]): County[] {
    const shares = new Map<County, number>();
    for (const position of positions) {
      const county = this.countyAt(position);
      if (county) shares.set(county, (shares.get(county) ?? 0) + 1);
    }
    return this.counties.filter((county) => (shares.get(county) ?? 0) > positions.length / 20);
  }

  private countyAt(position: Position): County | undefined {
    const inside = this.counties.find(({ polygon }) => contains(polygon, position));
    if (inside) return inside;
    const [nearest] = this.counties
      .map((county) => ({ county, distance: distanceToLine(county.polygon[0] ?? [], position) }))
      .sort((a, b) => a.distance - b.distance);
    return nearest && nearest.distance < BORDER ? nearest.county : undefined;
  }
}

function areaShape(pieces: Polygon[], channels: Channel[]): Shape {
  const { polygons, centre } = drawOutline(pieces, channels);
  return { geometries: polygons.map((coordinates) => ({ type: 'Polygon', coordinates })), centre };
}

function lineShape(course: Position[]): Shape {
  const centre = course[Math.floor(course.length / 2)];
  if (!centre) throw new Error('An empty course');
  return { geometries: [{ type: 'LineString', coordinates: course }], centre };
}
