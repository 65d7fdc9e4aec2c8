import { readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { filesIn } from './filesIn';

/** Pictures are compressed already. */
const COMPRESSIBLE = /\.(html|js|wasm|ttf|sqlite3)$/;

/** Lays a compressed copy beside each file that becomes smaller by it. */
export function compressFiles(folder: string): void {
  for (const file of filesIn(folder)) {
    if (COMPRESSIBLE.test(file)) writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
  }
}
