import { mkdirSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';
import { sampleWorld } from '../../local-backend/sample-world/sampleWorld';
import { openStorage, readSnapshot, type Snapshot } from '../../local-backend/storage';

const FOLDER = path.resolve('.local/sample-worlds');
const SOURCES = ['callables', 'database', 'duties', 'pictures', 'sample-world'];
const HOUR = 3_600_000;

/**
 * The sample world to start a local backend with, a fresh copy for each. It is kept for an hour,
 * for its dates are relative to when it was made, and until the backend's code changes.
 */
export async function loadSampleWorld(): Promise<Snapshot> {
  mkdirSync(FOLDER, { recursive: true });
  const newest = madeWorlds().at(-1);
  const isFresh = newest && newest.time > Math.max(Date.now() - HOUR, newestSource());
  return readSnapshot(isFresh ? newest.folder : await saveNewWorld());
}

async function saveNewWorld(): Promise<string> {
  const time = Date.now();
  // Another test may still be reading the pictures of the last one.
  for (const world of madeWorlds()) {
    if (world.time < time - 2 * HOUR) rmSync(world.folder, { recursive: true, force: true });
  }
  const draft = path.join(FOLDER, `draft-${process.pid}`);
  rmSync(draft, { recursive: true, force: true });
  const storage = await openStorage(draft, await sampleWorld());
  storage.close();
  const folder = path.join(FOLDER, `${time}-${process.pid}`);
  renameSync(draft, folder);
  return folder;
}

function madeWorlds(): { folder: string; time: number }[] {
  return readdirSync(FOLDER)
    .filter((name) => /^\d+-/.test(name))
    .sort()
    .map((name) => ({ folder: path.join(FOLDER, name), time: parseInt(name, 10) }));
}

function newestSource(): number {
  const files = SOURCES.flatMap((source) => {
    const folder = path.resolve('local-backend', source);
    const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
    return names.filter((name) => !name.includes('.test.')).map((name) => path.join(folder, name));
  });
  return Math.max(...files.map((file) => statSync(file).mtimeMs));
}
