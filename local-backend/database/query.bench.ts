/*
 * Times writes and queries on a collection of many documents in a freshly started server and
 * prints the milliseconds. The documents are committed first, since the queries and the final
 * update work on them.
 */
import { performance } from 'node:perf_hooks';
import { startServer } from '../server';
import type { ListOptions, Write } from './records';

const COUNT = 10_000;

async function main() {
  const { services, stop } = await startServer();
  const { records } = services;

  // 7919 shares no factor with COUNT, so each document gets a second of its own, in shuffled
  // order: 0, 7919, 5838 and so on. The documents thus don't arrive sorted by time.
  const writes: Write[] = Array.from({ length: COUNT }, (_, i) => ({
    set: `catches/c${i}`,
    fields: {
      createdAt: new Date(1_700_000_000_000 + ((i * 7919) % COUNT) * 1000),
      weight: (i * 31) % 500,
      user: { uuid: `u${i % 50}`, firstName: 'Ana', lastName: 'Pop' },
      words: ['crap', `w${i % 100}`],
    },
  }));
  measure(`${COUNT} documents written at once`, () => records.commit(writes));

  const newest: ListOptions = { orderBy: [['createdAt', 'desc']], limit: 10 };
  // With fifty users in turn, "u7" owns 200 of the documents.
  const ofOne: ListOptions = { ...newest, where: [['user.uuid', 'u7']] };
  // Weights run from 0 to 499, so -1 matches nothing and the limit is never reached.
  const rare: ListOptions = { ...newest, where: [['weight', -1]] };
  // The same query runs twice, so that the cost of the first run shows apart from that of a
  // repeat.
  measure(`first page of ${COUNT}, first time`, () => records.list('catches', newest));
  measure(`first page of ${COUNT}`, () => records.list('catches', newest));
  measure(`first page of one user among ${COUNT}`, () => records.list('catches', ofOne));
  measure(`nothing found among ${COUNT}`, () => records.list('catches', rare));
  measure('one document written', () =>
    records.commit([{ update: 'catches/c5', changes: { weight: 3 } }]),
  );
  await stop();
}

/**
 * Expects synchronous work: a promise returned by run would not be awaited, and its time would be
 * missing.
 */
function measure(name: string, run: () => void): void {
  const start = performance.now();
  run();
  console.log(`${name}: ${(performance.now() - start).toFixed(2)} ms`);
}

void main();
