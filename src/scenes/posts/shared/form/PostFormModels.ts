import type { PostEntries } from '@/data/services/posts/postDocuments';

export namespace PostFormModels {
  /** What both forms ask. */
  export type Details = PostEntries;

  export const nothing: Details = { images: [], description: undefined };
}
