import { subMinutes } from 'date-fns';
import texts from '@/localization/ro.json';
import { signedIn } from './support/signedIn';
import { openSampleApp } from './support/useSampleApp';

const TAPS = 7;
const CATCHES = 2000;

async function main() {
  const app = await openSampleApp();
  const { records } = app.server.services;
  const page = await app.openPage('/', await signedIn(app.server));
  const author = page.getByRole('cell').getByText('Ion Popa').first();
  const back = page.getByRole('button', {
    name: texts['Back.accessibility.label'],
    exact: true,
  });
  const picture = page.locator('img[src*="users/ion/"][src*="_200x200"]').last();
  await author.waitFor();

  /** The median, in ms, from the tap on a name to that person's picture and level. */
  const timeToProfile = async () => {
    const times: number[] = [];
    while (times.length < TAPS) {
      const start = Date.now();
      await author.click();
      await page.getByText(texts['User.profile.scene.level.title'], { exact: true }).waitFor();
      await picture.waitFor();
      times.push(Date.now() - start);
      await page.getByText(texts['User.profile.scene.all.catches.title']).waitFor();
      await back.click();
      await back.waitFor({ state: 'detached' });
    }
    return times.sort((a, b) => a - b)[Math.floor(TAPS / 2)];
  };
  console.log(`a profile with 8 catches: ${await timeToProfile()} ms`);

  const [caught] = records.list('users/ion/catches', { limit: 1 });
  const writes = Array.from({ length: CATCHES }, (_, index) => {
    const uuid = `copy-${index}`;
    const fields = { ...caught?.fields, uuid, createdAt: subMinutes(new Date(), index) };
    return { set: `users/ion/catches/${uuid}`, fields };
  });
  records.commit([...writes, { update: 'users/ion', changes: { catchCount: CATCHES + 8 } }]);
  await app.server.settle();
  console.log(`with ${CATCHES} more: ${await timeToProfile()} ms`);
  await app.close();
}

void main();
