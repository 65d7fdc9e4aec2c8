/*
 * Keeps each file as a database row with its metadata and hash, and its bytes apart in the blobs.
 * Reading goes from path to row to content.
 */
import type { FileMetadata, Files } from '../../backend';
import type { Database } from '../../database/Database';
import type { RowChange } from '../../database/tables';
import type { Blobs } from './Blobs';
import type { StoredFile } from './StoredFile';

/** The bucket's files. */
export class StoredFiles implements Files {
  constructor(
    private readonly database: Database,
    private readonly blobs: Blobs,
  ) {}

  get(path: string): StoredFile | null {
    return this.database.tables.files.get(path) ?? null;
  }

  read(path: string): Buffer | null {
    const file = this.get(path);
    return file && this.blobs.read(file.hash);
  }

  write(path: string, bytes: Buffer, metadata: FileMetadata, events: RowChange[] = []): StoredFile {
    // The content is stored before the row, so that no row names a hash that can't be read yet.
    const hash = this.blobs.write(bytes);
    const file = { ...metadata, path, size: bytes.length, hash, createdAt: Date.now() };
    // The caller's events go into the same write as the file that they tell of.
    this.database.write([['files', path, file], ...events]);
    return file;
  }

  delete(path: string): void {
    // Only the row goes. The content stays, since other paths may have the same hash.
    if (this.get(path)) this.database.write([['files', path, null]]);
  }

  list(prefix: string): string[] {
    return [...this.database.tables.files.keys()].filter((path) => path.startsWith(prefix));
  }
}
