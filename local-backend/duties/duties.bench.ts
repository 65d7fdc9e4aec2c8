// How long the backend's own work takes, its reactions to its own writes included.
import { startServer } from '../server';
import { MemoryBlobs } from '../protocols/files/Blobs';
import { lumaroBackend } from '../lumaroBackend';
import { addLike } from './likes';
import { addCatch, follow, newWorld, person, TODAY } from './testWorld';

const FOLLOWERS = 5000;
const LIKES = 1000;
const CATCHES = 501;

async function measure(name: string, work: () => void, settle: () => Promise<void>) {
  const start = performance.now();
  work();
  await settle();
  console.log(`${name}: ${(performance.now() - start).toFixed(0)} ms`);
}

async function main() {
  const { database } = newWorld();
  const snapshot = { rows: database.rows(), blobs: new MemoryBlobs() };
  const server = await startServer({ backend: lumaroBackend, snapshot });
  const { records } = server.services;

  records.commit([addCatch('c1', 'ana'), addCatch('c0', 'mihai')]);
  await server.settle();
  await measure(
    `${LIKES} likes of one catch`,
    () => {
      for (let i = 0; i < LIKES; i++) {
        const like = { uuid: `l${i}`, createdAt: TODAY, user: person('ion') };
        records.commit(addLike(records, 'catches/c1', `liker${i}`, like));
      }
    },
    server.settle,
  );

  const fans = Array.from({ length: FOLLOWERS }, (_, i) => `fan${i}`);
  records.commit(
    fans.map((uid) => ({ set: `users/${uid}`, fields: { ...person('ion'), uuid: uid } })),
  );
  records.commit(fans.map((uid) => follow('users/mihai', uid)));
  await server.settle();
  await measure(
    `a catch by somebody with ${FOLLOWERS} followers`,
    () => records.commit([addCatch('c2', 'mihai')]),
    server.settle,
  );

  const catches = Array.from({ length: CATCHES }, (_, i) => addCatch(`many${i}`, 'ana'));
  await measure(`${CATCHES} catches in one commit`, () => records.commit(catches), server.settle);
  await server.stop();
}

void main();
