/**
 * A refusal of the cloud in the one form the app knows: "auth/…", "firestore/…" and "storage/…"
 * with their prefix, codes of callables without one.
 */
export class CloudError extends Error {
  override readonly name = 'CloudError';

  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}
