/*
 * Stores contents under the SHA-256 of their bytes, in memory or in a folder. A write returns the
 * hash, which is the only key for reading them again, and writing equal bytes twice gives the same
 * hash and one content.
 */
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';

/** Contents by their hash: equal ones are kept once, and none ever changes. */
export interface Blobs {
  read(hash: string): Buffer | null;
  write(bytes: Buffer): string;
}

export class MemoryBlobs implements Blobs {
  private readonly contents = new Map<string, Buffer>();

  /** Contents that were there before may stay where they are. */
  constructor(private readonly base: Blobs | null = null) {}

  read(hash: string): Buffer | null {
    // Its own contents come first, then those of the base. Writes never reach the base.
    return this.contents.get(hash) ?? this.base?.read(hash) ?? null;
  }

  write(bytes: Buffer): string {
    const hash = hashOf(bytes);
    this.contents.set(hash, bytes);
    return hash;
  }
}

export class DiskBlobs implements Blobs {
  private readonly folder: string;

  constructor(backendFolder: string) {
    this.folder = path.join(backendFolder, 'files');
    mkdirSync(this.folder, { recursive: true });
  }

  read(hash: string): Buffer | null {
    const location = path.join(this.folder, hash);
    return existsSync(location) ? readFileSync(location) : null;
  }

  write(bytes: Buffer): string {
    const hash = hashOf(bytes);
    const location = path.join(this.folder, hash);
    // The name stands for the bytes, so a file that is there already has the right content.
    if (existsSync(location)) return hash;
    // The bytes are flushed under another name and then renamed, so an interrupted write leaves no
    // half content under the hash.
    writeFileSync(`${location}.new`, bytes, { flush: true });
    renameSync(`${location}.new`, location);
    return hash;
  }

  /** Removes the contents that no file has any more. */
  keepOnly(hashes: Set<string>): void {
    // The set must name every content still in use. Leftover ".new" files go too, as their names
    // are no hashes.
    for (const hash of readdirSync(this.folder)) {
      if (!hashes.has(hash)) rmSync(path.join(this.folder, hash));
    }
  }
}

function hashOf(bytes: Buffer): string {
  return createHash('sha256').update(bytes).digest('hex');
}
