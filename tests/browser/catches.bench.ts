import texts from '@/localization/ro.json';
import { signedIn } from './support/signedIn';
import { openSampleApp } from './support/useSampleApp';

const DELAY = 1000;

async function main() {
  const app = await openSampleApp();
  const page = await app.openPage('/', await signedIn(app.server));
  const openCatch = page.getByRole('button', { name: texts['See.catch.accessibility.label'] });
  const facts = page.getByText(texts['Weight.title']);
  const open = async () => {
    const start = Date.now();
    await openCatch.first().click();
    await facts.waitFor();
    return Date.now() - start;
  };
  // The map data is read for the first time.
  await open();
  await page.getByRole('button', { name: texts['Back.accessibility.label'] }).click();
  await facts.waitFor({ state: 'detached' });

  app.server.flags.delay = DELAY;
  console.log(`a catch's page, each answer taking ${DELAY} ms: ${await open()} ms`);
  await app.close();
}

void main();
