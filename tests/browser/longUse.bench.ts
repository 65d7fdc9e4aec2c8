/*
 * Leads a signed-in sample app through the scenes in SCENES in random order, eight rounds long,
 * while records change underneath, and prints memory, listeners and errors after each round so
 * that growth becomes visible. Main pushes scenes straight onto the page's navigation stack, with
 * parameters drawn from the backend's own records. Writing starts with a round and is stopped
 * before that round is measured. Nothing is asserted here: the printed rows are there to be
 * compared with each other.
 */
import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import type { BackendServices } from '../../local-backend/backend';
import { ReadMeter } from './support/ReadMeter';
import { memoryOf } from './support/memoryOf';
import { signedIn } from './support/signedIn';
import { stackOf } from './support/stackOf';
import { openSampleApp } from './support/useSampleApp';

const ROUNDS = 8;
const WRITING_PERIOD = 300;
/** So many things that others have written are there at a time. */
const WRITTEN = 10;

const TABS = /^(Main|Feed|FishingWaters|Notifications|MyProfile)Scene$/;
const BEFORE_SIGN_IN = /^(Authentication|Login|Register|ForgotPassword|Onboarding)/;
/**
 * Tabs are matched by their whole name, the others only by how it begins, so a scene added to
 * SceneTag joins the rounds unless one of the two patterns catches it.
 */
const SCENES = Object.values(SceneTag).filter(
  (name) => !TABS.test(name) && !BEFORE_SIGN_IN.test(name),
);

/**
 * Gives undefined for an empty list, since index 0 isn't there either.
 */
function anyOf<T>(items: readonly T[]): T | undefined {
  return items[Math.floor(Math.random() * items.length)];
}

/** Something for every screen. */
function parametersOf(name: SceneTag, { records }: BackendServices) {
  const idIn = (collection: string) => anyOf(records.list(collection))?.id;
  const isAboutPost = name.includes('Post');
  const isAboutPerson = /^(Follow|Catches|Posts|FishingSpots)/.test(name);
  const userId = idIn('users');
  const catchId = idIn('catches');
  // The person is asked about first: a name that starts with "Posts" also contains "Post", yet
  // gets a user's id and the type 'user'.
  const id = isAboutPerson ? userId : catchId;
  const type = isAboutPerson ? 'user' : isAboutPost ? 'user_post' : 'catch';
  return {
    id,
    type,
    entity: { type, id },
    userId,
    catchId,
    postId: idIn('user_posts'),
    fishingWaterId: idIn('fishing_waters'),
    fishingSpotId: idIn('fishing_spots'),
    selectedIds: [],
    images: [],
    selectedIndex: 0,
    isPrivate: Math.random() < 0.5,
    location: { latitude: 44.7, longitude: 26.2 },
  };
}

/** Others catch and like and take things back. In the end there is as much as before. */
function startWriting({ records }: BackendServices): () => void {
  // Read once, before the first copy is written, so that copies aren't copied in turn.
  const originals = records.list('catches', { limit: 50 });
  const nameOf = (number: number) => `catches/written-${number}`;
  let count = 0;
  const timer = setInterval(() => {
    const original = anyOf(originals);
    if (!original) return;
    const uuid = `written-${++count}`;
    const fields = { ...original.fields, uuid, createdAt: new Date(), images: [] };
    // The eleventh tick writes written-11 and deletes written-1, which keeps ten copies. The first
    // ten ticks name copies that never were.
    records.commit([
      { set: nameOf(count), fields },
      { update: original.path, changes: { likeCount: count } },
      { delete: nameOf(count - WRITTEN) },
    ]);
  }, WRITING_PERIOD);
  return () => {
    clearInterval(timer);
    // After 23 ticks these are written-23 down to written-14, just those that the timer hasn't
    // deleted itself.
    const left = Array.from({ length: WRITTEN }, (_, index) => ({ delete: nameOf(count - index) }));
    records.commit(left);
  };
}

/** What the app complains of, and each address that isn't there. */
function hearComplaints(page: Page): string[] {
  const complaints: string[] = [];
  page.on('pageerror', ({ stack }) => complaints.push(stack ?? 'An error'));
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(`${message.text()} ${message.location().url}`);
  });
  // The list goes on growing after it is returned, so its length is up to date whenever it is
  // read.
  return complaints;
}

async function main() {
  const app = await openSampleApp();
  const { services } = app.server;
  const page = await app.openPage('/', await signedIn(app.server));
  const meter = new ReadMeter(page);
  const complaints = hearComplaints(page);
  await page.getByRole('cell').first().waitFor();
  const stack = await stackOf(page);

  for (let round = 1; round <= ROUNDS; round++) {
    const stopWriting = startWriting(services);
    // A copy is shuffled, because sort works in place and SCENES serves all rounds.
    for (const name of [...SCENES].sort(() => Math.random() - 0.5)) {
      const parameters = parametersOf(name, services);
      await stack.evaluate((moves, [scene, its]) => moves.push(scene, its), [
        name,
        parameters,
      ] as const);
      // Some are left before they have asked for anything.
      await page.waitForTimeout(Math.random() < 0.3 ? 50 : 1000);
      await page.mouse.move(195, 500);
      await page.mouse.wheel(0, 1500);
      // Otherwise the scene stays open beneath the next ones, so stacks of varying depth come
      // about.
      if (Math.random() < 0.5) await stack.evaluate((moves) => moves.popToTop());
    }
    // Scenes are closed and writing is stopped before measuring, so that rounds are compared in
    // the same state.
    await stack.evaluate((moves) => moves.popToTop());
    stopWriting();
    await app.server.settle();
    await page.waitForTimeout(2000);
    const memory = (await memoryOf(page)).toFixed(1);
    console.log(
      `${round * SCENES.length} screens: ${memory} MB, ${meter.listeners} listeners, ${complaints.length} errors`,
    );
  }
  // Each different complaint is printed once, while the count above includes repetitions from all
  // rounds so far.
  for (const complaint of new Set(complaints)) console.log(complaint);
  await app.close();
}

void main();
