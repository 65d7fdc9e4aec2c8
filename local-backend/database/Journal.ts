import {
  appendFileSync,
  closeSync,
  copyFileSync,
  existsSync,
  fdatasync,
  fstatSync,
  fsyncSync,
  ftruncateSync,
  openSync,
  readdirSync,
  readSync,
  renameSync,
  statSync,
} from 'node:fs';
import path from 'node:path';
import { crc32 } from 'node:zlib';
import { DiskError } from './DiskError';
import type { RowChange } from './tables';

const NAME = 'journal.jsonl';
const FORMAT = JSON.stringify({ format: 2 });
const ANY_FORMAT = /^{"format":\d+}$/;
const LINE_END = '\n'.charCodeAt(0);
/** Digits of the checksum in front of each line's changes. */
const SUM_LENGTH = 8;
const SYNC_DELAY = 1000;
/** Rows that are written together. */
const PIECE = 1000;
/** Bytes that are read together: the whole file may be more than a buffer can hold. */
const READ_SIZE = 1_000_000;

interface StoredChanges {
  count: number;
  /** Nothing in it is damaged or was cut off. */
  isWhole: boolean;
}

/**
 * A file of lines, each a group of changes that belong together. A line is handed to the system
 * before its write is answered, so that it outlives this process however that ends; the disk is
 * told to keep it within a second.
 */
export class Journal {
  private size: number;
  private syncTimer: ReturnType<typeof setTimeout> | null = null;
  private isOpen = true;

  private constructor(private readonly file: number) {
    this.size = fstatSync(file).size;
  }

  static exists(folder: string): boolean {
    return existsSync(locationIn(folder));
  }

  /** Whether there is a copy of a journal that was damaged. */
  static hasDamagedCopy(folder: string): boolean {
    return readdirSync(folder).some((name) => name.startsWith(`${NAME}.damaged`));
  }

  /** Hands over what the folder's journal holds, in order; null when there is none yet. */
  static read(folder: string, take: (change: RowChange) => void): StoredChanges | null {
    if (!Journal.exists(folder)) return null;
    const location = locationIn(folder);
    const file = openSync(location, 'r');
    try {
      const lines = linesOf(file);
      // Damage can make a line longer than any text.
      const first = lines.next().value?.toString('latin1', 0, 50);
      if (first !== FORMAT && ANY_FORMAT.test(first ?? '')) {
        throw new Error(`${location} was made by another version; begin anew with --reset`);
      }
      let length = FORMAT.length + 1;
      let count = 0;
      let damagedCount = first === FORMAT ? 0 : 1;
      for (const line of lines) {
        length += line.length + 1;
        const json = line.subarray(SUM_LENGTH);
        if (line.toString('latin1', 0, SUM_LENGTH) === sumOf(json)) {
          const changes: RowChange[] = JSON.parse(json.toString());
          changes.forEach(take);
          count += changes.length;
        } else damagedCount++;
      }
      if (damagedCount > 0) keepDamaged(location, damagedCount);
      // The last line may lack nothing but its end.
      return { count, isWhole: damagedCount === 0 && length === fstatSync(file).size };
    } finally {
      closeSync(file);
    }
  }

  /** Goes on with the folder's journal, which must be whole. */
  static open(folder: string): Journal {
    return new Journal(openSync(locationIn(folder), 'a'));
  }

  /** Replaces the folder's journal by one that holds these rows only: wholly, or not at all. */
  static create(folder: string, rows: RowChange[]): Journal {
    const location = locationIn(folder);
    const draft = `${location}.new`;
    const file = openSync(draft, 'w');
    appendFileSync(file, `${FORMAT}\n`);
    // All at once would be too long a text in a large world.
    for (let i = 0; i < rows.length; i += PIECE) {
      const piece = rows.slice(i, i + PIECE);
      appendFileSync(file, Buffer.concat(piece.map((row) => lineOf([row]))));
    }
    fsyncSync(file);
    closeSync(file);
    renameSync(draft, location);
    return Journal.open(folder);
  }

  get length(): number {
    return this.size;
  }

  append(changes: RowChange[]): void {
    const line = lineOf(changes);
    try {
      appendFileSync(this.file, line);
    } catch (cause) {
      // Half a line would spoil the next one.
      ftruncateSync(this.file, this.size);
      throw new DiskError('The changes could not be kept', { cause });
    }
    this.size += line.length;
    this.syncTimer ??= setTimeout(() => this.sync(), SYNC_DELAY);
  }

  close(): void {
    this.isOpen = false;
    if (this.syncTimer) clearTimeout(this.syncTimer);
    fsyncSync(this.file);
    closeSync(this.file);
  }

  private sync(): void {
    this.syncTimer = null;
    fdatasync(this.file, (error) => {
      if (error && this.isOpen) console.error('The disk refuses the journal:', error);
    });
  }
}

function* linesOf(file: number): Generator<Buffer, undefined> {
  const piece = Buffer.alloc(READ_SIZE);
  let begun: Buffer[] = [];
  for (let length = readSync(file, piece); length > 0; length = readSync(file, piece)) {
    const bytes = piece.subarray(0, length);
    let start = 0;
    for (let end = bytes.indexOf(LINE_END); end >= 0; end = bytes.indexOf(LINE_END, start)) {
      yield Buffer.concat([...begun, bytes.subarray(start, end)]);
      begun = [];
      start = end + 1;
    }
    begun.push(Buffer.from(bytes.subarray(start)));
  }
  // Without its line end, the last line was still being written, or the file was cut.
  const last = Buffer.concat(begun);
  if (last.length > 0) yield last;
}

/** A machine that loses its power may leave holes in what it wrote last, or lose the end. */
function keepDamaged(location: string, damagedCount: number): void {
  // Named by its last change: when a start fails, the next one makes no second copy.
  const copy = `${location}.damaged-${statSync(location).mtime.getTime()}`;
  copyFileSync(location, copy);
  console.error(
    `Left out ${damagedCount} damaged line(s) of ${location}; what followed may be missing, too. ` +
      `The file is kept as ${copy}, and with it all photos. To begin anew: --reset`,
  );
}

function lineOf(changes: RowChange[]): Buffer {
  const json = Buffer.from(JSON.stringify(changes));
  return Buffer.concat([Buffer.from(sumOf(json)), json, Buffer.from('\n')]);
}

function sumOf(json: Buffer): string {
  return crc32(json).toString(16).padStart(SUM_LENGTH, '0');
}

function locationIn(folder: string): string {
  return path.join(folder, NAME);
}
