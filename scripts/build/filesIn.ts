import { readdirSync } from 'node:fs';
import path from 'node:path';

/** Every file in a folder and in the folders below it. */
export function filesIn(folder: string): string[] {
  return readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => !entry.isDirectory())
    .map((entry) => path.join(entry.parentPath, entry.name));
}
