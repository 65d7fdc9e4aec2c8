/*
 * Measures how long a lake's map needs from the first of a thousand catch pins to the last,
 * without delay and with 150 ms on each answer. The catches go into the server's records before a
 * page opens, and the printed times are the result.
 */
import { subMinutes } from 'date-fns';
import { signedIn } from './support/signedIn';
import { openSampleApp } from './support/useSampleApp';

const COUNT = 1000;
const DELAY = 150;

async function main() {
  const app = await openSampleApp();
  const { records } = app.server.services;
  const [water] = records.list('fishing_waters', { where: [['name', 'Lacul Snagov']] });
  const { uuid: fishingWaterId, center } = water?.fields ?? {};
  // Each is a minute older than the one before: pin 0 is the newest, pin 999 the oldest.
  const catches = Array.from({ length: COUNT }, (_, index) => ({
    uuid: `pinned ${index}`,
    type: 'catch',
    createdAt: subMinutes(new Date(), index),
    location: center ?? null,
    isLocationVisible: true,
  }));
  records.commit(
    catches.map((fields) => ({
      set: `fishing_waters/${fishingWaterId}/catches/${fields.uuid}`,
      fields,
    })),
  );
  const parameters = encodeURIComponent(JSON.stringify({ fishingWaterId }));
  const address = `/?scene=FishingWaterMapScene&parameters=${parameters}`;
  for (const delay of [0, DELAY]) {
    const page = await app.openPage(address, await signedIn(app.server));
    await page.getByTestId('pin pinned 0').waitFor({ state: 'attached' });
    // The visit above ran at full speed; only the reload is slowed and timed.
    app.server.flags.delay = delay;
    await page.reload();
    await page.getByTestId('pin pinned 0').waitFor({ state: 'attached' });
    const start = Date.now();
    await page.getByTestId(`pin pinned ${COUNT - 1}`).waitFor({ state: 'attached' });
    console.log(`${COUNT} pins, each answer taking ${delay} ms: ${Date.now() - start} ms`);
    app.server.flags.delay = 0;
  }
  await app.close();
}

void main();
