export interface Account {
  uid: string;
  email: string | null;
  name: string | null;
  /** Null for accounts that only sign in through others. */
  passwordHash: string | null;
  /** Whoever signed in before has to sign in anew. In milliseconds; absent for the first password. */
  passwordChangedAt?: number;
  identities: Identity[];
  isDisabled: boolean;
  /** Milliseconds. */
  createdAt: number;
  lastSignInAt: number;
}

/** The same person at Facebook, Google or Apple. */
export interface Identity {
  provider: string;
  subject: string;
}
