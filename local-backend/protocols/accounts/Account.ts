export interface Account {
  uid: string;
  email: string | null;
  name: string | null;
  /** Null for accounts that only sign in through others. */
  passwordHash: string | null;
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
