/** The cloud's names for what can go wrong, with their numbers in streams and in HTTP. */
const STATUSES = {
  INVALID_ARGUMENT: { code: 3, http: 400 },
  NOT_FOUND: { code: 5, http: 404 },
  ALREADY_EXISTS: { code: 6, http: 409 },
  PERMISSION_DENIED: { code: 7, http: 403 },
  RESOURCE_EXHAUSTED: { code: 8, http: 413 },
  FAILED_PRECONDITION: { code: 9, http: 400 },
  ABORTED: { code: 10, http: 409 },
  INTERNAL: { code: 13, http: 500 },
  UNAVAILABLE: { code: 14, http: 503 },
  UNAUTHENTICATED: { code: 16, http: 401 },
} as const;

export type Status = keyof typeof STATUSES;

/**
 * A request that is refused. The message tells the app's developer what is wrong with it; that of a
 * callable names the refusal for the app.
 */
export class RequestError extends Error {
  constructor(
    readonly status: Status,
    message: string,
  ) {
    super(message);
    this.name = 'RequestError';
  }

  get code(): number {
    return STATUSES[this.status].code;
  }

  get httpStatus(): number {
    return STATUSES[this.status].http;
  }

  /** The form in which every protocol reports an error. */
  toJSON() {
    return { error: { code: this.httpStatus, status: this.status, message: this.message } };
  }

  static from(error: unknown): RequestError {
    if (error instanceof RequestError) return error;
    console.error(error);
    return new RequestError('INTERNAL', 'The local backend failed; its console says more.');
  }
}
