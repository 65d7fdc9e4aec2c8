import { mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs';
import path from 'node:path';
import { buildSync } from 'esbuild';
import { sampleWorld } from '../../local-backend/sample-world/sampleWorld';
import { openStorage, readSnapshot, type Snapshot } from '../../local-backend/storage';

const FOLDER = path.resolve('.local/sample-worlds');
const HOUR = 3_600_000;

/**
 * The sample world to start a local backend with, a fresh copy for each. It is kept for an hour,
 * for its dates are relative to when it was made, and until the code changes that makes it.
 */
export async function loadSampleWorld(): Promise<Snapshot> {
  mkdirSync(FOLDER, { recursive: true });
  const mark = codeMark();
  const made = madeWorlds().findLast(
    ({ folder, time }) => folder.endsWith(mark) && time > Date.now() - HOUR,
  );
  return readSnapshot(made?.folder ?? (await saveNewWorld(mark)));
}

async function saveNewWorld(mark: string): Promise<string> {
  const time = Date.now();
  // Another test may still be reading the pictures of the last one.
  for (const world of madeWorlds()) {
    if (world.time < time - 2 * HOUR) rmSync(world.folder, { recursive: true, force: true });
  }
  const draft = path.join(FOLDER, `draft-${process.pid}`);
  rmSync(draft, { recursive: true, force: true });
  const storage = await openStorage(draft, await sampleWorld());
  storage.close();
  const folder = path.join(FOLDER, `${time}-${process.pid}-${mark}`);
  renameSync(draft, folder);
  return folder;
}

function madeWorlds(): { folder: string; time: number }[] {
  return readdirSync(FOLDER)
    .filter((name) => /^\d+-/.test(name))
    .sort()
    .map((name) => ({ folder: path.join(FOLDER, name), time: parseInt(name, 10) }));
}

/** Another one as soon as anything has changed that the world is made with. */
function codeMark(): string {
  const { outputFiles } = buildSync({
    entryPoints: ['local-backend/sample-world/sampleWorld.ts'],
    bundle: true,
    packages: 'external',
    platform: 'node',
    write: false,
  });
  return outputFiles.map(({ hash }) => hash.replaceAll('/', '_')).join('');
}
