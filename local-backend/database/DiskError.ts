/** The disk takes nothing more, for now: what failed so is to be tried again. */
export class DiskError extends Error {}
