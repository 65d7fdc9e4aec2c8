export type PositionErrorCode = 'CANCELLED' | 'UNAVAILABLE' | 'TIMEOUT' | 'UNAUTHORIZED';

export class PositionError extends Error {
  override readonly name = 'PositionError';

  constructor(readonly code: PositionErrorCode) {
    super(code);
  }
}
