/*
 * Keeps uploads that arrive in pieces in memory until they are finished, then stores them the same
 * way as files that came whole. An id from `start` leads through `add` calls to `finish`, and both
 * ways end in `store`, which hands the file and its upload events to `StoredFiles` in one call.
 * None of these asks the access rules, so `checkAccess` has to be called before `store` or
 * `start`.
 */
import { randomUUID } from 'node:crypto';
import type { AccessRules, Caller, FileMetadata } from '../../backend';
import { checkPath } from '../../database/documentPaths';
import type { Records } from '../../database/records';
import type { EventQueue } from '../../database/EventQueue';
import { RequestError } from '../../RequestError';
import type { StoredFile } from './StoredFile';
import type { StoredFiles } from './StoredFiles';

/** Who has sent nothing for so many milliseconds has given up. */
const PATIENCE = 15 * 60_000;

/** A file that comes in pieces. */
interface Upload {
  path: string;
  metadata: FileMetadata;
  pieces: Buffer[];
  length: number;
  usedAt: number;
}

/** Takes files from outside, whole or in pieces. */
export class Uploads {
  private readonly unfinished = new Map<string, Upload>();

  constructor(
    private readonly files: StoredFiles,
    private readonly events: EventQueue,
    private readonly access: AccessRules | null,
    private readonly records: Records,
  ) {}

  checkAccess(path: string, contentType: string, caller: Caller): void {
    checkPath(path);
    if (!this.access || this.access.mayUpload(caller, path, contentType, this.records)) return;
    const who = caller.uid ?? 'A caller without sign-in';
    throw new RequestError('PERMISSION_DENIED', `${who} may not upload ${path} (${contentType})`);
  }

  store(path: string, metadata: FileMetadata, bytes: Buffer): StoredFile {
    const events = this.events.rowsFor([{ kind: 'upload', path }]);
    return this.files.write(path, bytes, metadata, events);
  }

  start(path: string, metadata: FileMetadata): string {
    const now = Date.now();
    // No timer does this: an upload past its time stays usable until another one starts. Starting
    // and adding renew `usedAt`, asking for the length doesn't.
    for (const [id, { usedAt }] of this.unfinished) {
      if (usedAt < now - PATIENCE) this.unfinished.delete(id);
    }
    const id = randomUUID();
    this.unfinished.set(id, { path, metadata, pieces: [], length: 0, usedAt: now });
    return id;
  }

  lengthOf(id: string): number {
    return this.get(id).length;
  }

  /** A piece that comes again because its answer got lost replaces what it brought before. */
  add(id: string, offset: number, piece: Buffer): void {
    const upload = this.get(id);
    // With 10 bytes here, offsets 4 and 10 pass, but 11 would leave a gap. The negated form
    // refuses NaN too.
    if (!(offset <= upload.length)) {
      throw new RequestError('INVALID_ARGUMENT', `Have ${upload.length} bytes, not ${offset}`);
    }
    // All from the offset on is dropped: after 10 bytes, a piece of 8 at offset 4 leaves 12.
    upload.pieces = [Buffer.concat(upload.pieces).subarray(0, offset), piece];
    upload.length = offset + piece.length;
    upload.usedAt = Date.now();
  }

  finish(id: string): StoredFile {
    const { path, metadata, pieces } = this.get(id);
    const file = this.store(path, metadata, Buffer.concat(pieces));
    // Comes after the store, so that an upload whose store throws can be finished again.
    this.unfinished.delete(id);
    return file;
  }

  private get(id: string): Upload {
    const upload = this.unfinished.get(id);
    if (upload) return upload;
    throw new RequestError('NOT_FOUND', 'There is no such upload, or it is finished');
  }
}
