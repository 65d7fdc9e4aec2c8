import type { FileMetadata } from '../../backend';

export interface StoredFile extends FileMetadata {
  path: string;
  size: number;
  /** Names the content: equal bytes are kept once. */
  hash: string;
  /** Milliseconds. */
  createdAt: number;
}
