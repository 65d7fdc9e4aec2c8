import type { County } from './counties';
import { findCourse, withoutLakes } from './courses';
import {
  boxOf,
  closest,
  contains,
  distanceToLine,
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
  outline: Geometry[];
}

type Shape = Pick<Water, 'centre' | 'outline'>;

/** Real shores are only smoothed between their corners, in metres. */
const SOFTNESS_OF_SHORES = 120;

/** The county borders run beside the border rivers, not in them. */
const BORDER = 4_000;

export class WaterMaker {
  constructor(
    private readonly shores: Polygon[],
    private readonly pieces: WaterPiece[],
    private readonly counties: County[],
  ) {}

  makeLake(lake: Lake, isPrivate: boolean): Water {
    const water = this.makeWater(lake.name, lake.type, isPrivate, this.shapeOf(lake));
    const known = this.counties.filter(({ abbreviation }) => lake.counties.includes(abbreviation));
    return known.length > 0 ? { ...water, countyIds: known.map(({ id }) => id) } : water;
  }

  /** Where a river runs through one of the lakes, it is that lake. */
  makeRiver({ name, at, past, width }: River, lakes: Water[]): Water {
    const course = findCourse(past, this.pieces);
    const parts = width === null ? withoutLakes(course, lakes) : [course];
    const centre = closest(parts.flat(), at);
    if (!centre) throw new Error(`${name}: an empty course`);
    const outline =
      width === null
        ? parts.map((coordinates) => ({ type: 'LineString' as const, coordinates }))
        : areaShape(this.piecesAlong(course), [{ along: course, width }]).outline;
    return this.makeWater(name, 'river', false, { outline, centre });
  }

  private shapeOf({ name, at, channel }: Lake): Shape {
    const shore = this.shores.find((one) => at.some((point) => contains(one, point)));
    if (shore) return areaShape([shore], [], SOFTNESS_OF_SHORES);
    const pieces = at.map((point) => {
      const piece = this.pieces.find(({ polygon }) => contains(polygon, point));
      if (!piece) throw new Error(`${name}: no water at ${point.join(', ')}`);
      return piece.polygon;
    });
    return areaShape(pieces, channel ? [channel] : []);
  }

  private makeWater(name: string, type: string, isPrivate: boolean, shape: Shape): Water {
    const positions = shape.outline.flatMap((geometry) =>
      geometry.type === 'Polygon' ? geometry.coordinates.flat() : geometry.coordinates,
    );
    return {
      id: stableId(`water/${name}`),
      name,
      type,
      isPrivate,
      countyIds: this.countiesOf(positions).map(({ id }) => id),
      box: boxOf(positions),
      ...shape,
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

function areaShape(pieces: Polygon[], channels: Channel[], softness?: number): Shape {
  const { polygons, centre } = drawOutline(pieces, channels, softness);
  return { outline: polygons.map((coordinates) => ({ type: 'Polygon', coordinates })), centre };
}
