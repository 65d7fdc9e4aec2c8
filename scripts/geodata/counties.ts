import {
  between,
  boxOf,
  closest,
  contains,
  distanceInMetres,
  simplified,
  withShortEdges,
  type Box,
  type Geometry,
  type Polygon,
  type Position,
} from './geometry';
import { stableId } from './stableId';

interface CountyName {
  name: string;
  abbreviation: string;
  /** Where its middle lies in another county, or its name would cover a neighbour's. */
  centre?: Position;
}

export interface County extends CountyName {
  id: string;
  polygon: Polygon;
  box: Box;
  centre: Position;
  outline: Geometry[];
}

/** So far beside the Danube the map data draws the border that runs in it, in metres. */
const ROUGHNESS = 10_000;

export function makeCounty(
  names: CountyName,
  polygons: Map<string, Polygon>,
  danube: Position[],
): County {
  // The map data's own code for Bucharest.
  const rough = polygons.get(names.abbreviation === 'B' ? 'BI' : names.abbreviation);
  if (!rough) throw new Error(`No outline of ${names.name}`);
  const land = [...polygons.values()];
  const polygon = rough.map((border) => along(danube, border, land));
  const box = boxOf(polygon.flat());
  return {
    centre: [(box.west + box.east) / 2, (box.south + box.north) / 2],
    ...names,
    id: stableId(`county/${names.abbreviation}`),
    polygon,
    box,
    outline: [{ type: 'Polygon', coordinates: polygon }],
  };
}

/** Lays the parts of a border that run beside the river, with no land between, into it. */
function along(river: Position[], border: Position[], land: Polygon[]): Position[] {
  const { west, south, east, north } = boxOf(border);
  const near = river.filter(
    ([x, y]) => x > west - 0.1 && x < east + 0.1 && y > south - 0.1 && y < north + 0.1,
  );
  if (near.length === 0) return border;
  const line = withShortEdges(border, 500).map((place) => {
    const bank = closest(near, place);
    if (!bank || distanceInMetres(bank, place) > ROUGHNESS) return place;
    const middle = between(bank, place, 0.5);
    return land.some((county) => contains(county, middle)) ? place : bank;
  });
  return simplified(line, 50);
}

export const COUNTIES: readonly CountyName[] = [
  { name: 'Alba', abbreviation: 'AB' },
  { name: 'Arad', abbreviation: 'AR' },
  { name: 'Argeș', abbreviation: 'AG' },
  { name: 'Bacău', abbreviation: 'BC' },
  { name: 'Bihor', abbreviation: 'BH' },
  { name: 'Bistrița-Năsăud', abbreviation: 'BN' },
  { name: 'Botoșani', abbreviation: 'BT' },
  { name: 'Brașov', abbreviation: 'BV' },
  { name: 'Brăila', abbreviation: 'BR' },
  { name: 'București', abbreviation: 'B', centre: [26.03, 44.44] },
  { name: 'Buzău', abbreviation: 'BZ' },
  { name: 'Caraș-Severin', abbreviation: 'CS' },
  { name: 'Călărași', abbreviation: 'CL' },
  { name: 'Cluj', abbreviation: 'CJ' },
  { name: 'Constanța', abbreviation: 'CT' },
  { name: 'Covasna', abbreviation: 'CV' },
  { name: 'Dâmbovița', abbreviation: 'DB' },
  { name: 'Dolj', abbreviation: 'DJ' },
  { name: 'Galați', abbreviation: 'GL' },
  { name: 'Giurgiu', abbreviation: 'GR' },
  { name: 'Gorj', abbreviation: 'GJ' },
  { name: 'Harghita', abbreviation: 'HR' },
  { name: 'Hunedoara', abbreviation: 'HD' },
  { name: 'Ialomița', abbreviation: 'IL' },
  { name: 'Iași', abbreviation: 'IS' },
  { name: 'Ilfov', abbreviation: 'IF', centre: [26.1, 44.65] },
  { name: 'Maramureș', abbreviation: 'MM' },
  { name: 'Mehedinți', abbreviation: 'MH' },
  { name: 'Mureș', abbreviation: 'MS' },
  { name: 'Neamț', abbreviation: 'NT' },
  { name: 'Olt', abbreviation: 'OT' },
  { name: 'Prahova', abbreviation: 'PH' },
  { name: 'Satu Mare', abbreviation: 'SM' },
  { name: 'Sălaj', abbreviation: 'SJ' },
  { name: 'Sibiu', abbreviation: 'SB' },
  { name: 'Suceava', abbreviation: 'SV' },
  { name: 'Teleorman', abbreviation: 'TR' },
  { name: 'Timiș', abbreviation: 'TM' },
  { name: 'Tulcea', abbreviation: 'TL' },
  { name: 'Vaslui', abbreviation: 'VS' },
  { name: 'Vâlcea', abbreviation: 'VL' },
  { name: 'Vrancea', abbreviation: 'VN' },
];
