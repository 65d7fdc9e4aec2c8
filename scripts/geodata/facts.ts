import type { County } from './counties';
import type { Position } from './geometry';
import type { Water } from './WaterMaker';

const BANKS = 16;

/** What the documents of the same waters and counties say, as JSON with a line for each. */
export function facts(counties: County[], waters: Water[]): string {
  const ofCounties = counties.map((county) => ({
    id: county.id,
    name: county.name,
    abbreviation: county.abbreviation,
    ...place(county),
  }));
  const ofWaters = waters.map((water) => ({
    id: water.id,
    name: water.name,
    type: water.type,
    isPrivate: water.isPrivate,
    countyIds: water.countyIds,
    ...place(water),
    banks: banksOf(water),
  }));
  return `{"counties":${lines(ofCounties)},\n"waters":${lines(ofWaters)}}\n`;
}

function lines(entries: object[]): string {
  return `[\n${entries.map((entry) => JSON.stringify(entry)).join(',\n')}\n]`;
}

function place({ box, centre }: County | Water) {
  return {
    bounds: {
      northEast: { latitude: box.north, longitude: box.east },
      southWest: { latitude: box.south, longitude: box.west },
    },
    center: location(centre),
  };
}

/** Stretches of the shore to stand on, all around a lake or all along a river. */
function banksOf({ outline }: Water) {
  const stretches = outline.flatMap((geometry) => {
    const shore =
      geometry.type === 'Polygon' ? (geometry.coordinates[0] ?? []) : geometry.coordinates;
    return shore.slice(1).map((end, index) => ({ start: shore[index] ?? end, end }));
  });
  return Array.from({ length: BANKS }, (_, index) => {
    const stretch = stretches[Math.floor((index * stretches.length) / BANKS)];
    if (!stretch) throw new Error('An empty outline');
    return { start: location(stretch.start), end: location(stretch.end) };
  });
}

function location([longitude, latitude]: Position) {
  return { latitude, longitude };
}
