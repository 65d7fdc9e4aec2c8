// How long the backend takes to start with much data.
import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { startServer } from './server';

const SIZE = 100_000_000;
/**
 * The text is 33 characters repeated 30 times, 990 in all, so a batch of a thousand documents
 * carries about a megabyte.
 */
const DOCUMENT = { text: 'Crap de 8 kg la apus, pe porumb. '.repeat(30), at: new Date(0) };

async function main() {
  const folder = mkdtempSync(path.join(tmpdir(), 'lumaro-start-'));
  try {
    const before = await startServer({ folder });
    const journal = path.join(folder, 'journal.jsonl');
    // The size is checked before each batch, so the journal may end up to one batch over. Steps of
    // 1000 keep the ids from repeating.
    for (let i = 0; statSync(journal).size < SIZE; i += 1000) {
      const ids = Array.from({ length: 1000 }, (_, k) => `posts/p${i + k}`);
      before.services.records.commit(ids.map((id) => ({ set: id, fields: DOCUMENT })));
    }
    // The folder is locked while a server uses it, so the first must stop before the second can
    // start.
    await before.stop();
    const megabytes = Math.round(statSync(journal).size / 1e6);
    const start = performance.now();
    const after = await startServer({ folder });
    console.log(`start with ${megabytes} MB: ${(performance.now() - start).toFixed(0)} ms`);
    await after.stop();
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

void main();
