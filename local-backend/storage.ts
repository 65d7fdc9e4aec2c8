import { mkdirSync, rmSync } from 'node:fs';
import { Database } from './database/Database';
import { Journal } from './database/Journal';
import { lockFolder } from './database/lockFolder';
import type { RowChange } from './database/tables';
import { type Blobs, DiskBlobs, MemoryBlobs } from './protocols/files/Blobs';

/** A whole world of data at one moment. */
export interface Snapshot {
  rows: RowChange[];
  blobs: Blobs;
}

export interface Storage {
  database: Database;
  blobs: Blobs;
  close(): void;
}

/** In memory where the folder is null. A snapshot is where a new world begins. */
export async function openStorage(
  folder: string | null,
  snapshot: Snapshot | null,
): Promise<Storage> {
  if (folder === null) {
    const database = new Database(null, snapshot?.rows);
    return { database, blobs: new MemoryBlobs(snapshot?.blobs), close: () => database.close() };
  }
  mkdirSync(folder, { recursive: true });
  const unlock = await lockFolder(folder);
  try {
    const blobs = new DiskBlobs(folder);
    if (snapshot && isNewFolder(folder)) copyBlobs(snapshot, blobs);
    const database = new Database(folder, snapshot?.rows);
    // The copy may still name photos that the journal has lost.
    if (!Journal.hasDamagedCopy(folder)) {
      blobs.keepOnly(new Set([...database.tables.files.values()].map(({ hash }) => hash)));
    }
    return {
      database,
      blobs,
      close() {
        database.close();
        unlock();
      },
    };
  } catch (error) {
    unlock();
    throw error;
  }
}

export function isNewFolder(folder: string): boolean {
  return !Journal.exists(folder);
}

/** Removes all data, unless a running backend uses it. */
export async function clearFolder(folder: string): Promise<void> {
  if (isNewFolder(folder)) return;
  const unlock = await lockFolder(folder);
  rmSync(folder, { recursive: true });
  unlock();
}

/** What a folder holds, to begin worlds in memory from. */
export function readSnapshot(folder: string): Snapshot {
  const rows: RowChange[] = [];
  Journal.read(folder, (change) => rows.push(change));
  return { rows, blobs: new DiskBlobs(folder) };
}

function copyBlobs({ rows, blobs: from }: Snapshot, to: Blobs): void {
  for (const [table, , row] of rows) {
    const bytes = table === 'files' && row ? from.read(row.hash) : null;
    if (bytes) to.write(bytes);
  }
}
