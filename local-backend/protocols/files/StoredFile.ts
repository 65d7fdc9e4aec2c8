export interface StoredFile {
  path: string;
  contentType: string;
  size: number;
  /** Names the content: equal bytes are kept once. */
  hash: string;
  /** Milliseconds. */
  createdAt: number;
}
