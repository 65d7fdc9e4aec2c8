import type { FeatureCollection } from 'geojson';
import { openGeodataDatabase } from '../../geodataDatabase';
import type { GeodataDatabase } from '../../geodataDatabase.types';
import type { Stop } from '../../stop.types';
import type { MapViewProps } from '../../views/MapView.types';
import { blackSea } from './blackSea';
import { layTowns } from './layTowns';
import { GROUND_PANE, type MapParts } from './MapContext';

interface Ground {
  counties: FeatureCollection[];
  waters: FeatureCollection[];
}

const LAND = { terrain: '#f3f6ea', standard: '#f8f8f6' };
const BORDER = '#cdd2c3';
const WATER = '#b7d7f2';

let loading: Promise<Ground> | null = null;

/** Read once for all maps. */
export async function readGround(): Promise<Ground> {
  const database = await openGeodataDatabase();
  loading ??= loadGround(database);
  return loading;
}

/** Draws what lies below everything else: the sea, the counties, their waters and towns. */
export function layGround(
  parts: MapParts,
  { counties, waters }: Ground,
  type: MapViewProps['type'],
): Stop {
  const { leaflet, map } = parts;
  const options = {
    renderer: leaflet.canvas({ pane: GROUND_PANE, padding: 0.5 }),
    pane: GROUND_PANE,
    interactive: false,
    weight: 1,
    fillOpacity: 1,
  };
  const water = { ...options, color: WATER };
  const land = { ...options, color: BORDER, fillColor: LAND[type] };
  const ground = leaflet
    .layerGroup([
      leaflet.geoJSON(blackSea, { ...water, style: water }),
      ...counties.map((outline) => leaflet.geoJSON(outline, { ...land, style: land })),
      ...waters.map((outline) => leaflet.geoJSON(outline, { ...water, style: water })),
    ])
    .addTo(map);
  const removeTowns = type === 'terrain' ? layTowns(parts) : () => {};
  return () => {
    removeTowns();
    ground.remove();
  };
}

async function loadGround(database: GeodataDatabase): Promise<Ground> {
  const outlines = async (statement: string): Promise<FeatureCollection[]> => {
    const rows = (await database.execute(statement, [])).flat();
    return rows.map((row) => JSON.parse(String(row.geo_json)));
  };
  const [counties, waters] = await Promise.all([
    outlines('SELECT geo_json FROM counties'),
    outlines('SELECT geo_json FROM fishing_waters'),
  ]);
  return { counties, waters };
}
