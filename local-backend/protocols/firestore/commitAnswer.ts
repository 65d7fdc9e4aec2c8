import type { IncomingWrite } from './writes';

/** What the SDK wants to hear of each write; transforms of lists answer nothing of their own. */
export function commitAnswer(writes: IncomingWrite[], version: string) {
  return {
    commitTime: version,
    writeResults: writes.map((write) => ({
      updateTime: version,
      ...('update' in write && {
        transformResults: write.updateTransforms.map(() => ({ nullValue: null })),
      }),
    })),
  };
}
