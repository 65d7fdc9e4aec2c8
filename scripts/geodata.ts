import { mkdir, writeFile } from 'node:fs/promises';
import { COUNTIES, makeCounty } from './geodata/counties';
import { findCourse } from './geodata/courses';
import { makeDatabase } from './geodata/database';
import { facts } from './geodata/facts';
import { readLakes, readRivers } from './geodata/places';
import { readShores } from './geodata/shores';
import { readSources } from './geodata/sources';
import { WaterMaker } from './geodata/WaterMaker';

/** Makes the map data that the app ships, and the facts that the sample world tells about it. */
async function makeGeodata(): Promise<void> {
  const shores = await readShores();
  const { waterPieces, countyPolygons } = await readSources();
  const danube = readRivers()
    .filter(({ name }) => name.startsWith('Dunărea'))
    .flatMap(({ past }) => findCourse(past, waterPieces));
  const counties = COUNTIES.map((county) => makeCounty(county, countyPolygons, danube));
  const maker = new WaterMaker(shores, waterPieces, counties);
  const lakes = readLakes('lakes.csv').map((lake) => maker.makeLake(lake, false));
  const waters = [
    ...lakes,
    ...readRivers().map((river) => maker.makeRiver(river, lakes)),
    ...readLakes('ponds.csv').map((pond) => maker.makeLake(pond, true)),
  ];
  await mkdir('www', { recursive: true });
  await writeFile('www/Lumaro.sqlite3', await makeDatabase(counties, waters));
  await writeFile('local-backend/sample-world/places.json', facts(counties, waters));
  console.log(`${waters.length} waters in ${counties.length} counties`);
}

makeGeodata().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
});
