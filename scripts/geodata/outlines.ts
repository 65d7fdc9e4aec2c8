import { blur2 } from 'd3-array';
import { contours } from 'd3-contour';
import {
  boxOf,
  contains,
  distanceToLine,
  Plane,
  rounded,
  simplified,
  withShortEdges,
  type Box,
  type Polygon,
  type Position,
} from './geometry';

/** Water too narrow for the map data, drawn along its middle. */
export interface Channel {
  along: Position[];
  width: number;
}

export interface Outline {
  polygons: Polygon[];
  /** Where most water is around. */
  centre: Position;
}

/**
 * The shore around pieces of water. The map data cuts lakes into wedges along a grid; painting
 * the pieces, blurring the picture and drawing the line between water and land joins the wedges
 * and gives them round shores again.
 */
export function drawOutline(
  pieces: Polygon[],
  channels: Channel[],
  softness = softnessOf(pieces, channels),
): Outline {
  const picture = new Picture(
    boxOf([...pieces.flat(2), ...channels.flatMap(({ along }) => along)]),
    softness,
  );
  for (const piece of pieces) {
    picture.paint(boxOf(piece.flat()), 0, (here) => contains(piece, here));
  }
  for (const { along, width } of channels) {
    along.slice(1).forEach((to, index) => {
      const part = [along[index] ?? to, to];
      picture.paint(boxOf(part), width / 2, (here) => distanceToLine(part, here) < width / 2);
    });
  }
  return picture.outline();
}

class Picture {
  private readonly plane: Plane;
  private readonly cell: number;
  private readonly margin: number;
  private readonly columns: number;
  private readonly rows: number;
  private readonly water: Float64Array;

  constructor(
    box: Box,
    private readonly softness: number,
  ) {
    this.plane = new Plane([box.west, box.south]);
    const [width, height] = this.plane.toMetres([box.east, box.north]);
    this.cell = Math.max(softness / 3, Math.max(width, height) / 1500);
    this.margin = softness * 3;
    this.columns = Math.ceil((width + 2 * this.margin) / this.cell);
    this.rows = Math.ceil((height + 2 * this.margin) / this.cell);
    this.water = new Float64Array(this.columns * this.rows);
  }

  paint(box: Box, around: number, isWater: (position: Position) => boolean): void {
    const [west, south] = this.cellAt([box.west, box.south], -around);
    const [east, north] = this.cellAt([box.east, box.north], around);
    for (let row = south; row <= north; row += 1) {
      for (let column = west; column <= east; column += 1) {
        if (isWater(this.positionOf(column + 0.5, row + 0.5))) {
          this.water[row * this.columns + column] = 1;
        }
      }
    }
  }

  outline(): Outline {
    const { columns, rows, water } = this;
    blur2({ data: water, width: columns, height: rows }, this.softness / this.cell);
    const level = Math.min(0.4, water.reduce((most, one) => Math.max(most, one), 0) / 2);
    const shore = contours().size([columns, rows]).contour(Array.from(water), level);
    return {
      polygons: shore.coordinates.map((polygon) => polygon.map((ring) => this.shoreline(ring))),
      centre: this.middle(level),
    };
  }

  private middle(level: number): Position {
    const { columns, rows, water } = this;
    const radius = Math.sqrt(water.reduce((sum, depth) => sum + depth, 0)) / 3;
    const around = blur2({ data: water.slice(), width: columns, height: rows }, radius).data;
    let best = 0;
    water.forEach((depth, at) => {
      if (depth > level && (around[at] ?? 0) > (around[best] ?? 0)) best = at;
    });
    return rounded(this.positionOf((best % columns) + 0.5, Math.floor(best / columns) + 0.5));
  }

  private shoreline(ring: number[][]): Position[] {
    const line = ring.map(([column = 0, row = 0]) => this.positionOf(column, row));
    return withShortEdges(simplified(line, this.cell / 4), 250).map(rounded);
  }

  private positionOf(column: number, row: number): Position {
    return this.plane.toPosition([column * this.cell - this.margin, row * this.cell - this.margin]);
  }

  private cellAt(position: Position, shift: number): [column: number, row: number] {
    const [x, y] = this.plane.toMetres(position);
    return [
      Math.floor((x + shift + this.margin) / this.cell),
      Math.floor((y + shift + this.margin) / this.cell),
    ];
  }
}

/** How far corners are rounded, in metres: less on small waters, so that they keep their size. */
function softnessOf(pieces: Polygon[], channels: Channel[]): number {
  const areas = pieces.map(([shore = []]) => {
    const plane = new Plane(shore[0] ?? [0, 0]);
    const points = shore.map((position) => plane.toMetres(position));
    return Math.abs(
      points.reduce((sum, [x, y], index) => {
        const [px, py] = points.at(index - 1) ?? [x, y];
        return sum + (px * y - x * py) / 2;
      }, 0),
    );
  });
  const largest = Math.sqrt(Math.max(0, ...areas)) / 8;
  const narrowest = Math.min(Infinity, ...channels.map(({ width }) => width / 4));
  return Math.min(400, narrowest, largest || Infinity);
}
