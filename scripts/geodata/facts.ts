import type { County } from './counties';
import type { Water } from './WaterMaker';

/** What the documents of the same waters and counties say, as JSON. */
export function facts(counties: County[], waters: Water[]): string {
  const content = {
    counties: counties.map((county) => ({
      id: county.id,
      name: county.name,
      abbreviation: county.abbreviation,
      ...place(county),
    })),
    waters: waters.map((water) => ({
      id: water.id,
      name: water.name,
      type: water.type,
      isPrivate: water.isPrivate,
      countyIds: water.countyIds,
      ...place(water),
    })),
  };
  return `${JSON.stringify(content, null, 1)}\n`;
}

function place({ box, centre: [longitude, latitude] }: County | Water) {
  return {
    bounds: {
      northEast: { latitude: box.north, longitude: box.east },
      southWest: { latitude: box.south, longitude: box.west },
    },
    center: { latitude, longitude },
  };
}
